import { Screen } from '@/toolkit/controls/Screen'
import DownloadIcon from '~icons/ic/baseline-download'
import NoteIcon from '~icons/ic/baseline-music-note'
import PersonIcon from '~icons/ic/baseline-person'
import PlaylistIcon from '~icons/ic/outline-playlist-play'
import ChevronIcon from '~icons/ic/sharp-arrow-forward-ios'
import { getAppBar } from '../shared/getAppBar'

const items = [
  { title: 'Tracks', icon: NoteIcon },
  { title: 'Artists', icon: PersonIcon },
  { title: 'Playlist', icon: PlaylistIcon },
  { title: 'Download', icon: DownloadIcon },
]

/** The tab with the user's collection. A tap on its rows does nothing. */
export function Collection() {
  return (
    <Screen appBar={getAppBar('Collection')}>
      <div class="scroll-y size-full sideways:flex sideways:items-center">
        <div class="flex h-[30dvh] items-center justify-center ps-15 pe-10 pt-10 pb-15 sideways:h-full sideways:w-2/5 sideways:shrink-0">
          <img
            src="assets/images/fullApps/music/music_banner_girl.jpg"
            alt=""
            class="max-h-full max-w-full rounded-20"
          />
        </div>
        <div class="sideways:grow">
          {items.map(({ title, icon: Icon }) => (
            <div key={title} class="flex h-56 items-center gap-20 px-column-26 text-16/20">
              <Icon class="text-24 text-primary" />
              <span class="grow">{title}</span>
              <ChevronIcon class="text-18 text-primary rtl:-scale-x-100" />
            </div>
          ))}
        </div>
      </div>
    </Screen>
  )
}
