import type { Signal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import './scrollArea.css'

interface ScrollAreaProps {
  /** Told how far it has been scrolled, in px. */
  offset: Signal<number>
  children: ComponentChildren
  class?: string
}

/** A scrolling area that tells where it stands. What is `sticky` in it stays in view: a bar, tabs. */
export function ScrollArea({ offset, children, class: className = '' }: ScrollAreaProps) {
  return (
    <div
      class={`scroll-y ${className}`}
      onScroll={(event) => {
        // Pulled beyond its ends, an iPhone tells less than nothing.
        offset.value = Math.max(0, event.currentTarget.scrollTop)
      }}
    >
      {children}
    </div>
  )
}

/** Goes out of sight at half the speed of the scrolling around it. */
export function Parallax({
  children,
  class: className = '',
}: {
  children: ComponentChildren
  class?: string
}) {
  return (
    <div class={`parallax ${className}`}>
      <div>{children}</div>
    </div>
  )
}
