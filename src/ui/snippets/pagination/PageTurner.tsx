import type { ComponentChild } from 'preact'
import { ActionButton } from './ActionButton'
import { boxShadow } from './boxShadow'

export interface PageTurnerProps {
  /** How many pages there are. */
  count: number
  currentIndex: number
  onTap: (index: number) => void
}

/** A panel with a mark for each page between the ways to the first, the previous, the next and the last. */
export function PageTurner({
  count,
  currentIndex,
  onTap,
  mark,
}: PageTurnerProps & { mark: (index: number) => ComponentChild }) {
  const back = { iconClass: 'size-15', disabled: currentIndex === 0 }
  const on = { iconClass: 'size-15', disabled: currentIndex === count - 1 }
  return (
    <nav class={`flex h-60 rounded-7 bg-background *:grow ${boxShadow}`}>
      <ActionButton {...back} label="First page" icon="ic_first" onTap={() => onTap(0)} />
      <ActionButton
        {...back}
        label="Previous page"
        icon="ic_previous"
        onTap={() => onTap(currentIndex - 1)}
      />
      {Array.from({ length: count }, (_, index) => (
        <button
          key={index}
          type="button"
          aria-label={`Page ${index + 1}`}
          aria-current={index === currentIndex}
          class="group flex cursor-pointer items-center justify-center font-semibold text-secondary transition-colors aria-[current=true]:text-primary"
          onClick={() => onTap(index)}
        >
          {mark(index)}
        </button>
      ))}
      <ActionButton {...on} label="Next page" icon="ic_next" onTap={() => onTap(currentIndex + 1)} />
      <ActionButton {...on} label="Last page" icon="ic_last" onTap={() => onTap(count - 1)} />
    </nav>
  )
}
