import type { Signal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useRef } from 'preact/hooks'
import { BackGuard } from '@/toolkit/pages/BackGuard'
import { useUpdatePageName } from '@/toolkit/pages/pageName'

interface TabFrameProps {
  /** Index of the page shown. Share it with the bar that switches pages. */
  chosen: Signal<number>
  pages: readonly (() => ComponentChild)[]
  /** Whether a page keeps its state while another one is shown, instead of starting anew. */
  keepMounted?: boolean
  /** Where going back leads from any tab but the first: to the first tab, or out of the `TabFrame`. */
  back?: 'firstTab' | 'out'
  /** Class of each page. With `edge-to-edge`, pages extend under a camera at the side and must inset their content. */
  class?: string
}

/** An app's main pages, shown one at a time. */
export function TabFrame({
  chosen,
  pages,
  keepMounted = false,
  back = 'firstTab',
  class: className = '',
}: TabFrameProps) {
  const mounted = useRef(new Set<number>()).current
  if (!keepMounted) mounted.clear()
  mounted.add(chosen.value)
  useUpdatePageName(chosen.value)
  const showFirst = () => {
    chosen.value = 0
    return false
  }
  return (
    <BackGuard onBack={showFirst} active={back === 'firstTab' && chosen.value !== 0}>
      {pages.map(
        (page, index) =>
          mounted.has(index) && (
            <div
              key={index}
              class={`absolute inset-0 ${index === chosen.value ? '' : 'invisible'} ${className}`}
              inert={index !== chosen.value}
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
  /** Accessible name of each button. */
  labels: readonly string[]
  /** Renders the content of a button, such as an icon and a label. */
  children: (index: number, isChosen: boolean) => ComponentChild
  class?: string
  /** Class of each button. `aria-[current=page]:` styles the selected one. */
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
    <nav data-bottom-bar class={`edge-to-edge safe-sides box-content flex pb-(--bottom-inset) ${className}`}>
      {labels.map((label, index) => (
        <button
          key={label}
          type="button"
          aria-label={label}
          aria-current={index === chosen.value ? 'page' : undefined}
          class={props.tabClass ?? 'ink flex min-w-0 grow basis-0 flex-col items-center justify-center'}
          onClick={() => {
            chosen.value = index
          }}
        >
          {children(index, index === chosen.value)}
        </button>
      ))}
    </nav>
  )
}
