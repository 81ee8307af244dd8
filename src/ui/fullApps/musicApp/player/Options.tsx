import HeartIcon from '~icons/ic/outline-favorite-border'
import DownloadIcon from '~icons/ic/outline-file-download'
import InfoIcon from '~icons/ic/outline-info'
import ShareIcon from '~icons/ic/outline-share'

/** The actions for a song or a playlist. A tap on them only shows a ripple. */
export function Options({ type }: { type: 'Song' | 'Playlist' }) {
  const elements = [
    { label: 'Favorite', icon: HeartIcon },
    { label: `${type} Info`, icon: InfoIcon },
    { label: 'Download', icon: DownloadIcon },
    { label: 'Share', icon: ShareIcon },
  ]
  return (
    <div class="my-5 flex h-70 w-full max-w-480 justify-around rounded-10 bg-white/50 py-5">
      {elements.map(({ label, icon: Icon }) => (
        <button
          key={label}
          type="button"
          class="ink flex min-w-70 flex-col items-center justify-between rounded-10 px-5 py-5 text-14/17"
        >
          <Icon class="text-26" />
          {label}
        </button>
      ))}
    </div>
  )
}
