import { type Signal, useComputed, useSignal, useSignalEffect } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useRef } from 'preact/hooks'
import { screenSize } from '@/toolkit/device/screen'
import { part } from '@/toolkit/motion/curves'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { hiddenAfter } from './floating'

interface CollapsingHeaderProps {
  /** Of the `ScrollArea` that it stands in, as the first thing. */
  offset: Signal<number>
  /** What stays in view: arrows and buttons. */
  bar: ComponentChildren
  /** Behind everything, for as long as anything is to be seen. */
  ground?: ComponentChildren
  /** Words on the ground, or a picture in its place. */
  children: ComponentChildren
  /** Comes back with the first stroke up, in place of waiting for the top of the page. */
  floats?: boolean
}

/**
 * A high header that gives way to the page under it until only its bar is left. On a phone held sideways it stands beside
 * the page, which is `beside-header`, and stays.
 */
export function CollapsingHeader({ offset, bar, ground, children, floats = false }: CollapsingHeaderProps) {
  const header = useRef<HTMLElement>(null)
  const last = useRef(0)
  const hidden = useSignal(0)
  const closed = useSignal(0)
  useSignalEffect(() => {
    const to = offset.value
    const [full, least] = [header.current, header.current?.lastElementChild as HTMLElement]
    if (!full) return
    const isBeside = full.offsetWidth < screenSize.value.width / 2
    const most = isBeside ? 0 : full.offsetHeight - least.offsetHeight
    hidden.value = hiddenAfter(hidden.peek(), floats ? last.current : 0, to, most)
    closed.value = most && part(hidden.value, most - 56, most)
    last.current = to
  })
  /** All that is left of a picture is its pale bar. */
  const isPale = useComputed(() => !ground && closed.value > 0.5).value
  useStatusBar(isPale ? 'dark' : 'light', isPale ? '--surface' : '--primary')
  const drift = useComputed(() => `transform:translateY(${-hidden.value / 4}px)`)
  const along = useComputed(() => `transform:translateY(${-hidden.value}px)`)
  const fade = useComputed(() => `${drift.value};opacity:${1 - closed.value}`)
  return (
    <header
      ref={header}
      class="sticky top-0 z-2 h-(--header) shrink-0 overflow-clip bg-surface flat:-ms-(--aside) flat:-mb-[100dvh] flat:w-(--aside)"
      style={useComputed(() => `clip-path:inset(0 0 ${hidden.value}px)`)}
    >
      {ground ? (
        <>
          <div class="absolute inset-0" style={drift}>
            {ground}
          </div>
          {/* Words go along with the page, and are gone before they would run into the bar. */}
          <div class="absolute inset-0 start-(--start-inset) mask-[linear-gradient(transparent_calc(58px+var(--top-inset)),black_calc(78px+var(--top-inset)))]">
            <div class="absolute inset-0" style={along}>
              {children}
            </div>
          </div>
        </>
      ) : (
        <div class="absolute inset-0" style={fade}>
          {children}
        </div>
      )}
      <div class="pointer-events-none absolute inset-x-0 start-(--start-inset) top-0 pt-(--top-inset) *:pointer-events-auto">
        {bar}
      </div>
    </header>
  )
}
