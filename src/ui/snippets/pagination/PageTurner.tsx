import type { ComponentChild } from 'preact'
import { ActionButton } from './ActionButton'
import { boxShadow } from './boxShadow'

export interface PageTurnerProps {
  /** How many pages there are. */
  count: number
  currentIndex: number
  onTap: (index: number) => void
}

/** A panel with a button for each page, between buttons for the first, previous, next and last page. */
export function PageTurner({
  count,
  currentIndex,
  onTap,
  renderContent,
}: PageTurnerProps & { renderContent: (index: number) => ComponentChild }) {
  const step = (index: number) => () => {
    if (index >= 0 && index < count) onTap(index)
  }
  return (
    <nav class={`flex h-60 rounded-7 bg-background *:grow ${boxShadow}`}>
      <ActionButton label="First page" icon="ic_first" iconClass="size-15" onTap={step(0)} />
      <ActionButton
        label="Previous page"
        icon="ic_previous"
        iconClass="size-15"
        onTap={step(currentIndex - 1)}
      />
      {Array.from({ length: count }, (_, index) => (
        <button
          key={index}
          type="button"
          aria-label={`Page ${index + 1}`}
          aria-current={index === currentIndex}
          class="group flex items-center justify-center font-semibold text-secondary transition-colors aria-[current=true]:text-primary"
          onClick={step(index)}
        >
          {renderContent(index)}
        </button>
      ))}
      <ActionButton label="Next page" icon="ic_next" iconClass="size-15" onTap={step(currentIndex + 1)} />
      <ActionButton label="Last page" icon="ic_last" iconClass="size-15" onTap={step(count - 1)} />
    </nav>
  )
}
