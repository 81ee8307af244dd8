import { type Signal, useComputed, useSignal, useSignalEffect } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useRef } from 'preact/hooks'
import { screenSize } from '@/toolkit/device/screen'
import { part } from '@/toolkit/motion/curves'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { hiddenAfter } from './floating'

interface CollapsingHeaderProps {
  /** The `offset` of the `ScrollArea` that has this header as its first child. */
  offset: Signal<number>
  /** The part that stays in view when the header is collapsed, such as a back button. */
  bar: ComponentChildren
  /** Background of the whole header, which also stays in view behind the bar. */
  background?: ComponentChildren
  /** Text on the `background` or, if there is no `background`, a picture that fills the header. */
  children: ComponentChildren
  /** Whether the header expands as soon as the user scrolls up, instead of only at the top of the page. */
  floats?: boolean
}

/**
 * A tall header that collapses to its bar while the page scrolls. On a phone in landscape, it doesn't collapse, but is
 * placed beside the page. The `ScrollArea` needs the class `beside-header` for that.
 */
export function CollapsingHeader({
  offset,
  bar,
  background,
  children,
  floats = false,
}: CollapsingHeaderProps) {
  const header = useRef<HTMLElement>(null)
  const lastScrollTop = useRef(0)
  const hidden = useSignal(0)
  const fadeOut = useSignal(0)
  useSignalEffect(() => {
    const scrollTop = offset.value
    const [element, barElement] = [header.current, header.current?.lastElementChild as HTMLElement]
    if (!element) return
    const isBeside = element.offsetWidth < screenSize.value.width / 2
    const maxHidden = isBeside ? 0 : element.offsetHeight - barElement.offsetHeight
    hidden.value = hiddenAfter(hidden.peek(), floats ? lastScrollTop.current : 0, scrollTop, maxHidden)
    fadeOut.value = maxHidden && part(hidden.value, maxHidden - 56, maxHidden)
    lastScrollTop.current = scrollTop
  })
  /** Without a `background`, a collapsed header is just a light bar, so the status bar needs dark icons. */
  const isPale = useComputed(() => !background && fadeOut.value > 0.5).value
  useStatusBar(isPale ? 'dark' : 'light', isPale ? '--surface' : '--primary')
  const parallaxStyle = useComputed(() => `transform:translateY(${-hidden.value / 4}px)`)
  const scrollStyle = useComputed(() => `transform:translateY(${-hidden.value}px)`)
  const fadeStyle = useComputed(() => `${parallaxStyle.value};opacity:${1 - fadeOut.value}`)
  return (
    <header
      ref={header}
      class="sticky top-0 z-2 h-(--header) shrink-0 overflow-clip bg-surface sideways:-ms-(--aside) sideways:-mb-[100dvh] sideways:w-(--aside)"
      style={useComputed(() => `clip-path:inset(0 0 ${hidden.value}px)`)}
    >
      {background ? (
        <>
          <div class="absolute inset-0" style={parallaxStyle}>
            {background}
          </div>
          {/* The text scrolls with the page. The mask fades it out before it reaches the bar. */}
          <div class="absolute inset-0 start-(--start-inset) mask-[linear-gradient(transparent_calc(58px+var(--top-inset)),black_calc(78px+var(--top-inset)))]">
            <div class="absolute inset-0" style={scrollStyle}>
              {children}
            </div>
          </div>
        </>
      ) : (
        <div class="absolute inset-0" style={fadeStyle}>
          {children}
        </div>
      )}
      <div class="pointer-events-none absolute inset-x-0 start-(--start-inset) top-0 pt-(--top-inset) *:pointer-events-auto">
        {bar}
      </div>
    </header>
  )
}
