import type { Signal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useRef } from 'preact/hooks'
import { BackGuard } from '@/toolkit/pages/BackGuard'
import { useRenamePage } from '@/toolkit/pages/pageName'

interface TabFrameProps {
  /** The place of the page shown; share it with the bar that switches. */
  chosen: Signal<number>
  pages: readonly (() => ComponentChild)[]
  /** A page that was left waits as it was, in place of starting anew. */
  livesOn?: boolean
  /** Where the user's back leads from the other tabs. */
  back?: 'firstTab' | 'out'
  /** Of each page: one that is `edge-to-edge` says itself what keeps clear of a sideways phone's camera. */
  class?: string
}

/** An app's main pages, one in view at a time. Back leads to the first one, and from there out. */
export function TabFrame({
  chosen,
  pages,
  livesOn = false,
  back = 'firstTab',
  class: className = '',
}: TabFrameProps) {
  const seen = useRef(new Set<number>()).current
  if (!livesOn) seen.clear()
  seen.add(chosen.value)
  useRenamePage(chosen.value)
  const toFirst = () => {
    chosen.value = 0
    return false
  }
  return (
    <BackGuard onBack={toFirst} active={back === 'firstTab' && chosen.value !== 0}>
      {pages.map(
        (page, place) =>
          seen.has(place) && (
            <div
              key={place}
              class={`absolute inset-0 ${place === chosen.value ? '' : 'invisible'} ${className}`}
              inert={place !== chosen.value}
            >
              {page()}
            </div>
          ),
      )}
    </BackGuard>
  )
}

interface TabBarProps {
  chosen: Signal<number>
  /** What each button is called; read aloud. */
  labels: readonly string[]
  /** Draws a button: its icon, perhaps its label. */
  children: (place: number, isChosen: boolean) => ComponentChild
  class?: string
  /** A button; `aria-[current=page]:` names what marks the chosen one. */
  tabClass?: string
}

/** The buttons that switch a `TabFrame`, spread evenly. */
export function TabBar({
  chosen,
  labels,
  children,
  class: className = 'h-56 bg-background',
  ...props
}: TabBarProps) {
  return (
    <nav data-bottom-bar class={`edge-to-edge keeps-clear box-content flex pb-(--bottom-inset) ${className}`}>
      {labels.map((label, place) => (
        <button
          key={label}
          type="button"
          aria-label={label}
          aria-current={place === chosen.value ? 'page' : undefined}
          class={props.tabClass ?? 'ink flex min-w-0 grow basis-0 flex-col items-center justify-center'}
          onClick={() => {
            chosen.value = place
          }}
        >
          {children(place, place === chosen.value)}
        </button>
      ))}
    </nav>
  )
}
