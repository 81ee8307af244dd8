import { type ComponentChildren, createContext } from 'preact'
import { useContext, useEffect, useRef } from 'preact/hooks'
import { PageContext, type Target, useNavigation } from './navigation'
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
  const depth = useContext(Depth) + 1
  useGuard(depth, onBack, active)
  return <Depth.Provider value={depth}>{children}</Depth.Provider>
}

/**
 * Back from this page opens another in its place, such as a fresh home. The returned function does the same, for the
 * arrow in the page's bar. What asks further in, a `BackGuard`, is heard first.
 */
export function useBackTo(page: Target, active = true) {
  const navigation = useNavigation()
  const leave = () => navigation.replace(page)
  const replaceInstead = () => {
    leave()
    return false
  }
  useGuard(useContext(Depth) + 0.5, replaceInstead, active)
  return leave
}

function useGuard(depth: number, onBack: Guard, active: boolean) {
  const page = useContext(PageContext)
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
}
