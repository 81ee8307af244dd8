import { effect } from '@preact/signals'
import { useLayoutEffect } from 'preact/hooks'
import { isTextField } from './focus'
import type { Stack } from './stack'

/**
 * Keeps one entry in the browser's history for each page that can be closed by going back, so that the system back
 * button or gesture closes one page at a time. If a guard keeps the page open, the history goes forward again. No new
 * entry is pushed instead, because browsers skip entries that were pushed without a user gesture. The browser's forward
 * button reopens a demo closed by going back.
 */
export function useBrowserBack(stack: Stack, home: string, openRoute: (name: string) => void) {
  useLayoutEffect(() => {
    // A page opened by its URL has the catalogue below it, so the first history entry becomes the catalogue's.
    if (!history.state) history.replaceState({ depth: 0 }, '', location.pathname + location.search)
    /** Depth of the current history entry, and of the last one that the browser can go forward to. */
    let at = depthOf(history.state)
    let end = at
    /** Whether a `history.go()` of our own is under way. Its `popstate` doesn't mean that the user went back. */
    let travelling = false

    const address = () => {
      const name = stack.openEntries.peek().findLast((entry) => entry.route.name)?.route.name ?? home
      return name === home ? location.pathname + location.search : `#${name}`
    }
    const travel = (by: number) => {
      travelling = true
      history.go(by)
    }
    const settle = () => {
      if (travelling) return
      const depth = stack.depth.peek()
      if (depth < at || (depth > at && depth <= end)) return travel(depth - at)
      while (at < depth) {
        at += 1
        end = at
        history.pushState({ depth: at }, '', address())
      }
      history.replaceState({ depth: at }, '', address())
    }

    const arrive = async (event: PopStateEvent) => {
      const typed = event.state === null && location.hash.length > 1
      const before = at
      at = typed ? before + 1 : depthOf(event.state)
      if (typed) {
        end = at
        history.replaceState({ depth: at }, '')
        openRoute(routeNameInUrl())
      } else if (travelling) travelling = false
      else if (at < before) await stack.back({ atOnce: event.hasUAVisualTransition })
      else if (stack.depth.peek() === 0) openRoute(routeNameInUrl())
      settle()
    }
    /** After a return from the back/forward cache, the entries ahead may have been replaced by another site's. */
    const onShow = ({ persisted }: PageTransitionEvent) => {
      if (!persisted) return
      end = at
      // In Chrome, an iframe can go back only to entries that it has written since then, so write this one again.
      settle()
    }
    const onKey = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || event.defaultPrevented || event.repeat || event.isComposing) return
      // Escape first leaves a text field, just as the first back on a phone only closes the on-screen keyboard.
      if (isTextField(event.target)) (event.target as HTMLElement).blur()
      else stack.back()
    }

    const unwatch = effect(() => {
      stack.depth.value
      stack.openEntries.value
      queueMicrotask(settle)
    })
    addEventListener('popstate', arrive)
    addEventListener('pageshow', onShow)
    addEventListener('keydown', onKey)
    return () => {
      unwatch()
      removeEventListener('popstate', arrive)
      removeEventListener('pageshow', onShow)
      removeEventListener('keydown', onKey)
    }
  }, [stack])
}

/** Returns the route name after the `#` of a URL, undecoded if it contains an invalid escape sequence. */
export function routeNameInUrl({ hash } = location) {
  try {
    return decodeURI(hash.slice(1))
  } catch {
    return hash.slice(1)
  }
}

const depthOf = (state: { depth?: number } | null) => state?.depth ?? 0
