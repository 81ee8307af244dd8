import type { ComponentChild } from 'preact'

interface SongRowProps {
  of: { name: string; imgurl: string; artistName: string }
  /** The cover's `data-shared` value. If it is set, the cover flies to its position on the page that opens. */
  tag?: string
  class: string
  onTap: () => void
  /** Shown at the end of the row. */
  children?: ComponentChild
}

/** A row with a cover, and with the title and the artist beside it. */
export function SongRow({ of, tag, class: className, onTap, children }: SongRowProps) {
  return (
    <button
      type="button"
      class={`ink flex shrink-0 items-center rounded-10 bg-(--card) ${className}`}
      onClick={onTap}
    >
      <img src={of.imgurl} alt="" data-shared={tag} class="aspect-square h-full rounded-s-10 object-cover" />
      <span class="min-w-0 grow px-10">
        <span class="line-clamp-2 text-14/17 font-bold">{of.name}</span>
        <span class="block truncate pt-2 text-14/17 text-on-secondary">{of.artistName}</span>
      </span>
      {children}
    </button>
  )
}
