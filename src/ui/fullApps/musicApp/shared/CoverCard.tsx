import type { MusicModel, PlaylistModel } from './music'

interface CoverCardProps {
  of: MusicModel | PlaylistModel
  /** The cover's `data-shared` value. If it is set, the cover flies to its position on the page that opens. */
  tag?: string
  class: string
  onTap: () => void
}

/** The card of a playlist, podcast or song in a horizontal list. It is as tall as the list. */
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
