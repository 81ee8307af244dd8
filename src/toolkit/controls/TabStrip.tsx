import { type ReadonlySignal, type Signal, useSignal, useSignalEffect } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { mix } from '@/toolkit/motion/curves'

interface TabStripProps {
  tabs: readonly ComponentChild[]
  /** Index of the selected tab, shared with the component that shows the pages: for a pager, pass its `chosen`. */
  chosen: Signal<number>
  /** A pager's `position`. With it, the line under the selected tab follows the finger while the pages are swiped. */
  position?: ReadonlySignal<number>
  /** Called on every tap, even on the tab that is already selected. */
  onTap?: () => void
  class?: string
  /** Class of each tab. `aria-selected:` styles the selected one, `grow basis-0` makes all tabs equally wide. */
  tabClass?: string
  /**
   * Class of the line that slides to the selected tab. `h-full -z-1` makes it a shape behind the tab, `hidden` turns it
   * off.
   */
  lineClass?: string
  label?: string
}

/** A row of tabs that scrolls if they don't fit. The selected tab is scrolled into view. */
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
  const tabAt = (index: number) => strip.current?.children[index] as HTMLElement | undefined
  /** Changes whenever the size of a tab changes, for example in another language or once a font has loaded. */
  const sizeChanges = useSignal(0)
  useLayoutEffect(() => {
    const resizeObserver = new ResizeObserver(() => sizeChanges.value++)
    for (let index = 0; index < tabs.length; index++) resizeObserver.observe(tabAt(index) as HTMLElement)
    return () => resizeObserver.disconnect()
  }, [tabs.length])
  const lastSizeChanges = useRef(-1)
  useSignalEffect(() => {
    const isSameSize = lastSizeChanges.current === sizeChanges.value
    lastSizeChanges.current = sizeChanges.value
    const tab = tabAt(chosen.value)
    if (!tab || !strip.current) return
    const left = tab.offsetLeft - (strip.current.clientWidth - tab.offsetWidth) / 2
    strip.current.scrollTo({ left, behavior: isSameSize ? 'smooth' : 'instant' })
  })
  useSignalEffect(() => {
    sizeChanges.value
    const linePosition = Math.min(tabs.length - 1, Math.max(0, (position ?? chosen).value))
    const from = tabAt(Math.floor(linePosition))
    const to = tabAt(Math.ceil(linePosition))
    if (!from || !to || !line.current) return
    const left = mix(from.offsetLeft, to.offsetLeft, linePosition % 1)
    const width = mix(from.offsetWidth, to.offsetWidth, linePosition % 1)
    Object.assign(line.current.style, { transform: `translateX(${left}px)`, width: `${width}px` })
  })
  return (
    <div ref={strip} class={`scroll-x relative isolate flex ${className}`} role="tablist" aria-label={label}>
      {tabs.map((tab, index) => (
        <button
          key={index}
          type="button"
          role="tab"
          aria-selected={index === chosen.value}
          class={`ink shrink-0 ${props.tabClass ?? 'px-16 py-14 text-black/60 aria-selected:text-primary'}`}
          onClick={() => {
            chosen.value = index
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
