import { type Signal, useSignalEffect } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useRef } from 'preact/hooks'
import { easeOutQuart } from '@/toolkit/motion/curves'
import { useAnimatedPosition } from './animatedPosition'
import { useOverscroll } from './overscroll'
import './scrollArea.css'

interface ScrollAreaProps {
  /** The signal to which the scroll position is written, in px. */
  offset: Signal<number>
  /** Lets the content be pulled beyond its ends. The distance is written to this signal, in px; negative at the top. */
  pulled?: Signal<number>
  children: ComponentChildren
  class?: string
}

/** A scroll container that reports its scroll position. `sticky` children, such as a bar or tabs, stay in view. */
export function ScrollArea({ offset, pulled, children, class: className = '' }: ScrollAreaProps) {
  const area = useRef<HTMLDivElement>(null)
  return (
    <div
      ref={area}
      class={`scroll-y ${className}`}
      onScroll={(event) => {
        // On iOS, `scrollTop` is negative while the content is pulled down beyond its top.
        offset.value = Math.max(0, event.currentTarget.scrollTop)
      }}
    >
      {pulled ? (
        <PulledContent area={area} pulled={pulled}>
          {children}
        </PulledContent>
      ) : (
        children
      )}
    </div>
  )
}

/** How far a pull beyond the ends moves the content, as a fraction of the finger's movement. */
const PULL_RATIO = 0.4

interface PulledContentProps {
  area: { current: HTMLDivElement | null }
  pulled: Signal<number>
  children: ComponentChildren
}

/** Content that can be pulled beyond its ends and springs back. Children that are pinned to an edge stay there. */
function PulledContent({ area, pulled, children }: PulledContentProps) {
  const content = useRef<HTMLDivElement>(null)
  const { position, setPosition, animateTo } = useAnimatedPosition()
  const movedParts = useRef<readonly HTMLElement[]>([])
  useOverscroll(area, {
    startOffset: () => position.peek() / PULL_RATIO,
    onPull(overscroll) {
      if (!position.peek()) movedParts.current = unpinned(content.current, area.current)
      setPosition(overscroll * PULL_RATIO)
    },
    onRelease: () => animateTo(0, 500, easeOutQuart),
  })
  useSignalEffect(() => {
    pulled.value = position.value
    for (const part of movedParts.current)
      part.style.translate = position.value ? `0 ${-position.value}px` : ''
  })
  // This wrapper keeps its height while its children are moved, so the scrollable distance stays the same.
  return (
    <div ref={content} class="min-h-full overflow-y-clip">
      {children}
    </div>
  )
}

/** Returns all children except the `sticky` bars that are currently pinned to the top of the area. */
function unpinned(content: HTMLElement | null, area: HTMLElement | null) {
  const top = area?.getBoundingClientRect().top ?? 0
  return ([...(content?.children ?? [])] as HTMLElement[]).filter((part) => {
    const style = getComputedStyle(part)
    const pinnedTop = top + Number.parseFloat(style.top)
    return style.position !== 'sticky' || part.getBoundingClientRect().top > pinnedTop + 1
  })
}

/** Content that scrolls out of view at half the speed of the scroll container. */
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
