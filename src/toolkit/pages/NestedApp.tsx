import { type ReadonlySignal, useComputed } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useContext, useLayoutEffect, useMemo } from 'preact/hooks'
import { Navigator } from './Navigator'
import { PageContext } from './navigation'
import { type RouteTable, Stack } from './stack'

interface NestedAppProps {
  routes: RouteTable
  /** The name of its first page. */
  first: string
  /** Carries its colours. */
  class?: string
  lang?: string
  /** Whether its `dark:` classes hold, also in what is open; `useDark` tells it. */
  dark?: ReadonlySignal<boolean>
  /** What back does: closes its pages one by one, or its dialogs and then the application whole. */
  back?: 'pages' | 'whole'
  /** Lies over all its pages, also those opened later, and moves on in the application as they do. */
  above?: () => ComponentChild
}

/** An application inside a page, with pages and colours of its own. It reads from the left, also in a right-to-left app. */
export function NestedApp({
  routes,
  first,
  back = 'pages',
  lang,
  above,
  dark,
  class: className,
}: NestedAppProps) {
  const holder = useContext(PageContext)
  const stack = useMemo(
    () => new Stack(routes, [{ ...routes(first), name: first }], holder, undefined, back === 'whole'),
    [],
  )
  const layer = useMemo(() => ({ stack, entry: stack.layer }), [])
  useLayoutEffect(() => {
    if (!holder) return
    holder.entry.inner.value = stack
    return () => {
      holder.entry.inner.value = undefined
    }
  }, [])
  const isDark = useComputed(() => dark && String(dark.value))
  return (
    <div class={`nested absolute inset-0 ${className ?? ''}`} dir="ltr" lang={lang} data-dark={isDark}>
      <Navigator stack={stack} />
      {above && (
        <PageContext.Provider value={layer}>
          <div class="layer">{above()}</div>
        </PageContext.Provider>
      )}
    </div>
  )
}
