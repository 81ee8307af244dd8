import { effect } from '@preact/signals'
import { useLayoutEffect } from 'preact/hooks'
import { isTextField } from './focus'
import type { Stack } from './stack'

/**
 * Keeps one entry in the browser's history for each page that can be closed by going back, so that the system back
 * button or gesture closes one page at a time. If a guard keeps the page open, the history goes forward again. Pushing
 * a new entry instead wouldn't work: browsers skip entries that were pushed without a user gesture. The browser's
 * forward button reopens a demo closed by going back.
 */
export function useBrowserBack(stack: Stack, home: string, openRoute: (name: string) => void) {
  useLayoutEffect(() => {
    // A page opened by its URL has the catalogue below it, so the first history entry becomes the catalogue's.
    if (!history.state) history.replaceState({ depth: 0 }, '', location.pathname + location.search)
    /** Depth of the current history entry, and of the last one that the browser can go forward to. */
    let currentDepth = depthOf(history.state)
    let lastDepth = currentDepth
    /** Whether a `history.go()` of our own is under way. Its `popstate` doesn't mean that the user went back. */
    let isTraversing = false

    const currentUrl = () => {
      const name = stack.openEntries.peek().findLast((entry) => entry.route.name)?.route.name ?? home
      return name === home ? location.pathname + location.search : `#${name}`
    }
    const traverse = (delta: number) => {
      isTraversing = true
      history.go(delta)
    }
    const syncHistory = () => {
      if (isTraversing) return
      const depth = stack.depth.peek()
      if (depth < currentDepth || (depth > currentDepth && depth <= lastDepth))
        return traverse(depth - currentDepth)
      while (currentDepth < depth) {
        currentDepth += 1
        lastDepth = currentDepth
        history.pushState({ depth: currentDepth }, '', currentUrl())
      }
      history.replaceState({ depth: currentDepth }, '', currentUrl())
    }

    const onPopState = async (event: PopStateEvent) => {
      const isTypedUrl = event.state === null && location.hash.length > 1
      const previousDepth = currentDepth
      currentDepth = isTypedUrl ? previousDepth + 1 : depthOf(event.state)
      if (isTypedUrl) {
        lastDepth = currentDepth
        history.replaceState({ depth: currentDepth }, '')
        openRoute(routeNameInUrl())
      } else if (isTraversing) isTraversing = false
      else if (currentDepth < previousDepth) await stack.back({ atOnce: event.hasUAVisualTransition })
      else if (stack.depth.peek() === 0) openRoute(routeNameInUrl())
      syncHistory()
    }
    /** After a return from the back/forward cache, don't go forward: those entries may belong to another site. */
    const onShow = ({ persisted }: PageTransitionEvent) => {
      if (!persisted) return
      lastDepth = currentDepth
      // On desktop, the app runs in an iframe. After such a return, Chrome lets an iframe go back only to history
      // entries that were written since, so write the current entry again.
      syncHistory()
    }
    const onKey = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || event.defaultPrevented || event.repeat || event.isComposing) return
      // Escape first leaves a text field, just as the first back on a phone only closes the on-screen keyboard.
      if (isTextField(event.target)) (event.target as HTMLElement).blur()
      else stack.back()
    }

    const unsubscribe = effect(() => {
      stack.depth.value
      stack.openEntries.value
      queueMicrotask(syncHistory)
    })
    addEventListener('popstate', onPopState)
    addEventListener('pageshow', onShow)
    addEventListener('keydown', onKey)
    return () => {
      unsubscribe()
      removeEventListener('popstate', onPopState)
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
