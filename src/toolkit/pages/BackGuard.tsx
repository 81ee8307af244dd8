import { type ComponentChildren, createContext } from 'preact'
import { useContext, useEffect, useRef } from 'preact/hooks'
import { PageContext, type Target, useNavigation } from './navigation'
import type { Guard } from './stack'

const Depth = createContext(0)

interface BackGuardProps {
  onBack: Guard
  /** Whether `onBack` is called. If so, the page doesn't follow the finger when the user swipes back from the edge. */
  active?: boolean
  children: ComponentChildren
}

/** Calls `onBack` when the user goes back from this page. If it returns or resolves to `false`, the page stays open. */
export function BackGuard({ onBack, active = true, children }: BackGuardProps) {
  const depth = useContext(Depth) + 1
  useGuard(depth, onBack, active)
  return <Depth.Provider value={depth}>{children}</Depth.Provider>
}

/**
 * When the user goes back, opens `page` (such as a new home page) in place of the current one. A `BackGuard` inside
 * this component is asked first. Returns a function that opens `page` without asking any guard, for the back arrow in
 * the app bar.
 */
export function useBackTo(page: Target, active = true) {
  const navigation = useNavigation()
  const openPage = () => navigation.replace(page)
  const replaceInstead = () => {
    openPage()
    return false
  }
  useGuard(useContext(Depth) + 0.5, replaceInstead, active)
  return openPage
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
