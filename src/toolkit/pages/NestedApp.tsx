import { type ReadonlySignal, useComputed } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useContext, useLayoutEffect, useMemo } from 'preact/hooks'
import { Navigator } from './Navigator'
import { PageContext } from './navigation'
import { type RouteTable, Stack } from './stack'

interface NestedAppProps {
  routes: RouteTable
  /** Name of the application's first page. */
  first: string
  /** CSS class with the application's colours. */
  class?: string
  lang?: string
  /** Whether `dark:` classes apply, also on pages that are already open. `useDark` returns this signal. */
  dark?: ReadonlySignal<boolean>
  /** What the user closes by going back: the pages one by one, or the whole application. Open dialogs close first. */
  back?: 'pages' | 'whole'
  /**
   * Content above all pages of the application, including pages opened later. Its `useNavigation()` opens and closes
   * the application's pages.
   */
  above?: () => ComponentChild
}

/**
 * An application inside a page, with its own pages and colours. Always left-to-right, even if the app around it isn't.
 */
export function NestedApp({
  routes,
  first,
  back = 'pages',
  lang,
  above,
  dark,
  class: className,
}: NestedAppProps) {
  const parent = useContext(PageContext)
  const stack = useMemo(
    () => new Stack(routes, [{ ...routes(first), name: first }], parent, undefined, back === 'whole'),
    [],
  )
  const topLayer = useMemo(() => ({ stack, entry: stack.topLayer }), [])
  useLayoutEffect(() => {
    if (!parent) return
    parent.entry.nestedStack.value = stack
    return () => {
      parent.entry.nestedStack.value = undefined
    }
  }, [])
  const isDark = useComputed(() => dark && String(dark.value))
  return (
    <div class={`nested absolute inset-0 ${className ?? ''}`} dir="ltr" lang={lang} data-dark={isDark}>
      <Navigator stack={stack} />
      {above && (
        <PageContext.Provider value={topLayer}>
          <div class="layer">{above()}</div>
        </PageContext.Provider>
      )}
    </div>
  )
}
