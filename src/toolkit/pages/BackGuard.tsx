import { type ComponentChildren, createContext } from 'preact'
import { useContext, useEffect, useRef } from 'preact/hooks'
import { PageContext } from './navigation'
import type { Guard } from './stack'

const Depth = createContext(0)

/** Asked when the user presses back on the page around it: `false` (also later) keeps the page open. */
export function BackGuard({ onBack, children }: { onBack: Guard; children: ComponentChildren }) {
  const page = useContext(PageContext)
  const depth = useContext(Depth) + 1
  const latest = useRef(onBack)
  latest.current = onBack
  useEffect(() => {
    const guard = { depth, ask: () => latest.current() }
    page?.entry.guards.add(guard)
    return () => {
      page?.entry.guards.delete(guard)
    }
  }, [])
  return <Depth.Provider value={depth}>{children}</Depth.Provider>
}
