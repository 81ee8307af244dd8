import { type ReadonlySignal, type Signal, useSignal, useSignalEffect } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { mix } from '@/toolkit/motion/curves'

interface TabStripProps {
  tabs: readonly ComponentChild[]
  /** The place of the tab shown; share it with what shows the pages: a pager has one. */
  chosen: Signal<number>
  /** A pager's, so that the line goes along with the finger. */
  position?: ReadonlySignal<number>
  /** Told of every tap, also of one on the chosen tab. */
  onTap?: () => void
  class?: string
  /** A tab; `aria-selected:` names what marks the chosen one, `grow basis-0` shares the width evenly. */
  tabClass?: string
  /** The line under the chosen tab, or a shape behind it (`h-full -z-1`); it slides there. `hidden` for none. */
  lineClass?: string
  label?: string
}

/** Tabs in a row that scrolls when they need more room; the chosen one comes into view. */
export function TabStrip({
  tabs,
  chosen,
  position,
  class: className = '',
  label = 'Tabs',
  ...props
}: TabStripProps) {
  const strip = useRef<HTMLDivElement>(null)
  const line = useRef<HTMLSpanElement>(null)
  const tabAt = (place: number) => strip.current?.children[place] as HTMLElement | undefined
  /** Another language or a typeface that arrives late moves the tabs. */
  const sizes = useSignal(0)
  useLayoutEffect(() => {
    const watch = new ResizeObserver(() => sizes.value++)
    for (let place = 0; place < tabs.length; place++) watch.observe(tabAt(place) as HTMLElement)
    return () => watch.disconnect()
  }, [tabs.length])
  const placedFor = useRef(-1)
  useSignalEffect(() => {
    const isPlaced = placedFor.current === sizes.value
    placedFor.current = sizes.value
    const tab = tabAt(chosen.value)
    if (!tab || !strip.current) return
    const left = tab.offsetLeft - (strip.current.clientWidth - tab.offsetWidth) / 2
    strip.current.scrollTo({ left, behavior: isPlaced ? 'smooth' : 'instant' })
  })
  useSignalEffect(() => {
    sizes.value
    const place = Math.min(tabs.length - 1, Math.max(0, (position ?? chosen).value))
    const from = tabAt(Math.floor(place))
    const to = tabAt(Math.ceil(place))
    if (!from || !to || !line.current) return
    const left = mix(from.offsetLeft, to.offsetLeft, place % 1)
    const width = mix(from.offsetWidth, to.offsetWidth, place % 1)
    Object.assign(line.current.style, { transform: `translateX(${left}px)`, width: `${width}px` })
  })
  return (
    <div ref={strip} class={`scroll-x relative isolate flex ${className}`} role="tablist" aria-label={label}>
      {tabs.map((tab, place) => (
        <button
          key={place}
          type="button"
          role="tab"
          aria-selected={place === chosen.value}
          class={`ink shrink-0 ${props.tabClass ?? 'px-16 py-14 text-black/60 aria-selected:text-primary'}`}
          onClick={() => {
            chosen.value = place
            props.onTap?.()
          }}
        >
          {tab}
        </button>
      ))}
      <span
        ref={line}
        class={`pointer-events-none absolute bottom-0 left-0 ${position ? '' : 'transition-[transform,width] duration-300'} ${props.lineClass ?? 'h-2 bg-primary'}`}
      />
    </div>
  )
}
