import type { MusicModel, PlaylistModel } from './music'

interface CoverCardProps {
  of: MusicModel | PlaylistModel
  /** With it the cover flies to the page that opens. */
  tag?: string
  class: string
  onTap: () => void
}

/** A playlist, a podcast or a song of a strip, as high as that. */
export function CoverCard({ of, tag, class: className, onTap }: CoverCardProps) {
  return (
    <button
      type="button"
      class={`mx-10 flex h-full shrink-0 flex-col rounded-10 bg-(--card) ${className}`}
      onClick={onTap}
    >
      <img src={of.imgurl} alt="" data-shared={tag} class="min-h-0 w-full grow rounded-t-10 object-cover" />
      <span class="line-clamp-2 shrink-0 px-3 pt-5 text-14/17 font-bold">{of.name}</span>
      <span class="w-full shrink-0 truncate px-3 py-5 text-14/17 text-on-secondary">{of.artistName}</span>
    </button>
  )
}
