import { type Signal, useComputed, useSignal, useSignalEffect } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useRef } from 'preact/hooks'
import { mix, part } from '@/toolkit/motion/curves'
import { hiddenAfter } from './floating'

interface CollapsingHeaderProps {
  /** Of the `ScrollArea` that it stands in, as the first thing. */
  offset: Signal<number>
  /** What stays in view: arrows and buttons. */
  bar: ComponentChildren
  /** Behind everything, for as long as anything is to be seen. */
  ground?: ComponentChildren
  /** What goes as the header closes. */
  children: ComponentChildren
  /** Comes back with the first stroke up, in place of waiting for the top of the page. */
  floats?: boolean
  /** Its height, which has to have room for the bar. */
  class?: string
}

/** A high header that gives way to the page under it until only its bar is left. */
export function CollapsingHeader({
  offset,
  bar,
  ground,
  children,
  floats = false,
  class: className = 'h-(--header)',
}: CollapsingHeaderProps) {
  const header = useRef<HTMLElement>(null)
  const last = useRef(0)
  const hidden = useSignal(0)
  const closed = useSignal(0)
  useSignalEffect(() => {
    const to = offset.value
    const [full, least] = [header.current, header.current?.lastElementChild as HTMLElement]
    if (!full) return
    const most = full.offsetHeight - least.offsetHeight
    hidden.value = hiddenAfter(hidden.peek(), floats ? last.current : 0, to, most)
    // Words before a ground that stays are gone before the edge would cut them; a picture goes at the last.
    closed.value = ground ? part(hidden.value, 0, most * 0.6) : part(hidden.value, most - 56, most)
    last.current = to
  })
  const drift = useComputed(() => `transform:translateY(${-hidden.value / 4}px)`)
  return (
    <header
      ref={header}
      class={`sticky top-0 z-2 shrink-0 overflow-clip bg-surface ${className}`}
      style={useComputed(() => `clip-path:inset(0 0 ${hidden.value}px)`)}
    >
      <div class="absolute inset-0" style={drift}>
        {ground}
        <div class="absolute inset-0" style={useComputed(() => `opacity:${mix(1, 0, closed.value)}`)}>
          {children}
        </div>
      </div>
      <div class="pointer-events-none absolute inset-x-0 top-0 pt-(--top-inset) *:pointer-events-auto">
        {bar}
      </div>
    </header>
  )
}
