import type { ComponentChildren } from 'preact'
import { initials } from './initials'

interface InitialsCardProps {
  /** Index of the card in its list. The colour behind the initials depends on it. */
  index: number
  title: string
  text: string
  age: string
  onTap: () => void
  /** The class that sets the card's background colour. */
  class?: string
  /** Shown beside the title. */
  badge?: ComponentChildren
  /** Shown at the end of the last line, after `age`. */
  children?: ComponentChildren
}

const colors = ['#ffa22e', '#972eff', '#ff4b95', '#2e81ff', '#1eb648', '#f95551']

/** A card in one of the wallet's lists: a title with its initials, a text, and the age of the item. */
export function InitialsCard({
  index,
  title,
  text,
  age,
  onTap,
  class: className = 'bg-[#e6e6e6]',
  badge,
  children,
}: InitialsCardProps) {
  return (
    <button
      type="button"
      class={`ink elevation-1 mb-10 flex w-full gap-10 rounded-8 p-10 text-start ${className}`}
      onClick={onTap}
    >
      <span
        class="flex size-28 shrink-0 items-center justify-center rounded-full text-10 font-bold text-white"
        style={`background-color:${colors[index % colors.length]}`}
        aria-hidden="true"
      >
        {initials(title)}
      </span>
      <span class="min-w-0 grow">
        <span class="flex items-center gap-8">
          <span class="title-small grow truncate font-bold text-primary-container">{title}</span>
          {badge}
        </span>
        <span class="body-small mt-2 line-clamp-2 text-black">{text}</span>
        <span class="body-small mt-5 flex justify-between font-bold">
          <span class="text-deep-grey">{age}</span>
          {children}
        </span>
      </span>
    </button>
  )
}
