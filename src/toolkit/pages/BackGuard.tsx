import { type ComponentChildren, createContext } from 'preact'
import { useContext, useEffect, useRef } from 'preact/hooks'
import { PageContext } from './navigation'
import type { Guard } from './stack'

const Depth = createContext(0)

interface BackGuardProps {
  onBack: Guard
  /** While it is not, nobody is asked, and the page can be pulled away from the edge. */
  active?: boolean
  children: ComponentChildren
}

/** Asked when the user presses back on the page around it: `false` (also later) keeps the page open. */
export function BackGuard({ onBack, active = true, children }: BackGuardProps) {
  const page = useContext(PageContext)
  const depth = useContext(Depth) + 1
  const latest = useRef(onBack)
  latest.current = onBack
  useEffect(() => {
    if (!active) return
    const guard = { depth, ask: () => latest.current() }
    page?.entry.guards.add(guard)
    return () => {
      page?.entry.guards.delete(guard)
    }
  }, [active])
  return <Depth.Provider value={depth}>{children}</Depth.Provider>
}
