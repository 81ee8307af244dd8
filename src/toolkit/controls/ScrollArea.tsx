import { type Signal, useSignalEffect } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useRef } from 'preact/hooks'
import { easeOutQuart } from '@/toolkit/motion/curves'
import { useGlide } from './glide'
import { usePullPast } from './pullPast'
import './scrollArea.css'

interface ScrollAreaProps {
  /** Told how far it has been scrolled, in px. */
  offset: Signal<number>
  /** Lets a finger pull it beyond its ends, and is told how far: px beyond the top (negative) or the bottom. */
  pulled?: Signal<number>
  children: ComponentChildren
  class?: string
}

/** A scrolling area that tells where it stands. What is `sticky` in it stays in view: a bar, tabs. */
export function ScrollArea({ offset, pulled, children, class: className = '' }: ScrollAreaProps) {
  const area = useRef<HTMLDivElement>(null)
  return (
    <div
      ref={area}
      class={`scroll-y ${className}`}
      onScroll={(event) => {
        // While it is pulled down beyond its top, an iPhone tells a place below 0.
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

/** How much of the finger's way the content goes along. */
const GIVE = 0.4

interface PulledContentProps {
  area: { current: HTMLDivElement | null }
  pulled: Signal<number>
  children: ComponentChildren
}

/** Gives way to a finger that goes on beyond an end, and springs back. What is pinned to an edge stays there. */
function PulledContent({ area, pulled, children }: PulledContentProps) {
  const content = useRef<HTMLDivElement>(null)
  const { at, hold, to } = useGlide()
  const moving = useRef<readonly HTMLElement[]>([])
  usePullPast(area, {
    caughtAt: () => at.peek() / GIVE,
    onPull(beyond) {
      if (!at.peek()) moving.current = unpinned(content.current, area.current)
      hold(beyond * GIVE)
    },
    onLetGo: () => to(0, 500, easeOutQuart),
  })
  useSignalEffect(() => {
    pulled.value = at.value
    for (const part of moving.current) part.style.translate = at.value ? `0 ${-at.value}px` : ''
  })
  // A box of its own: its height, and so the room to scroll, stays the same while what it holds moves.
  return (
    <div ref={content} class="min-h-full overflow-y-clip">
      {children}
    </div>
  )
}

/** All but the bars that stick to the top of the area just now. */
function unpinned(content: HTMLElement | null, area: HTMLElement | null) {
  const top = area?.getBoundingClientRect().top ?? 0
  return ([...(content?.children ?? [])] as HTMLElement[]).filter((part) => {
    const style = getComputedStyle(part)
    const pinnedAt = top + Number.parseFloat(style.top)
    return style.position !== 'sticky' || part.getBoundingClientRect().top > pinnedAt + 1
  })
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
