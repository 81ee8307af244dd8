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
  dir?: 'ltr' | 'rtl'
  lang?: string
  /** What back does: closes its pages one by one, or leaves the application whole. */
  back?: 'pages' | 'whole'
}

/** An application inside a page, with pages, colours and text direction of its own. */
export function NestedApp({
  routes,
  first,
  back = 'pages',
  dir = 'ltr',
  lang,
  class: className,
}: NestedAppProps) {
  const holder = useContext(PageContext)
  const stack = useMemo(() => new Stack(routes, [{ ...routes(first), name: first }], holder), [])
  useLayoutEffect(() => {
    if (!holder || back === 'whole') return
    holder.entry.inner = stack
    return () => {
      holder.entry.inner = undefined
    }
  }, [])
  return (
    <div class={`absolute inset-0 ${className ?? ''}`} dir={dir} lang={lang}>
      <Navigator stack={stack} />
    </div>
  )
}
