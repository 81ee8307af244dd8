import { type Signal, useSignalEffect } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useRef } from 'preact/hooks'

interface TabStripProps {
  tabs: readonly ComponentChild[]
  /** The place of the tab shown; share it with what shows the pages. */
  chosen: Signal<number>
  class?: string
  /** A tab; `aria-selected:` names what marks the chosen one. */
  tabClass?: string
  /** The line under the chosen tab; it slides there. `hidden` for none. */
  lineClass?: string
  label?: string
}

/** Tabs in a row that scrolls when they need more room; the chosen one comes into view. */
export function TabStrip({ tabs, chosen, class: className = '', label = 'Tabs', ...props }: TabStripProps) {
  const strip = useRef<HTMLDivElement>(null)
  const line = useRef<HTMLSpanElement>(null)
  useSignalEffect(() => {
    const tab = strip.current?.children[chosen.value] as HTMLElement | undefined
    if (!tab || !strip.current || !line.current) return
    Object.assign(line.current.style, { left: `${tab.offsetLeft}px`, width: `${tab.offsetWidth}px` })
    const left = tab.offsetLeft - (strip.current.clientWidth - tab.offsetWidth) / 2
    strip.current.scrollTo({ left, behavior: 'smooth' })
  })
  return (
    <div ref={strip} class={`scroll-x relative flex ${className}`} role="tablist" aria-label={label}>
      {tabs.map((tab, place) => (
        <button
          key={place}
          type="button"
          role="tab"
          aria-selected={place === chosen.value}
          class={`ink shrink-0 ${props.tabClass ?? 'px-16 py-14 text-black/60 aria-selected:text-primary'}`}
          onClick={() => {
            chosen.value = place
          }}
        >
          {tab}
        </button>
      ))}
      <span
        ref={line}
        class={`absolute bottom-0 transition-all duration-300 ${props.lineClass ?? 'h-2 bg-primary'}`}
      />
    </div>
  )
}
