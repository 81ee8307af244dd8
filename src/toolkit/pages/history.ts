import { effect } from '@preact/signals'
import { useLayoutEffect } from 'preact/hooks'
import { isTextField } from './focus'
import type { Stack } from './stack'

/**
 * Keeps the browser's history as deep as the stack, so that the phone's own back closes one page at a time. A refused
 * back is answered by going forward again: entries made without a touch would be skipped by the browser. The browser's
 * forward opens the demo again that back has closed.
 */
export function useBrowserBack(stack: Stack, home: string, openAddress: (name: string) => void) {
  useLayoutEffect(() => {
    // The page that a typed address names lies over the catalogue, and so does its entry.
    if (!history.state) history.replaceState({ depth: 0 }, '', location.pathname + location.search)
    /** The depth of the entry that the browser shows, and of the last one that it can go forward to. */
    let at = depthOf(history.state)
    let end = at
    /** A traversal of our own is under way; its arrival is no back of the user's. */
    let travelling = false

    const address = () => {
      const name = stack.live.peek().findLast((entry) => entry.route.name)?.route.name ?? home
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
        openAddress(nameInAddress())
      } else if (travelling) travelling = false
      else if (at < before) await stack.back({ atOnce: event.hasUAVisualTransition })
      else if (stack.depth.peek() === 0) openAddress(nameInAddress())
      settle()
    }
    /** Out of the browser's cache: the entries ahead may have given way to another site. */
    const onShow = ({ persisted }: PageTransitionEvent) => {
      if (!persisted) return
      end = at
      // Chrome leads a frame back only to entries that it has written since.
      settle()
    }
    const onKey = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || event.defaultPrevented || event.repeat || event.isComposing) return
      // As on a phone, where the first back only puts the keyboard away.
      if (isTextField(event.target)) (event.target as HTMLElement).blur()
      else stack.back()
    }

    const unwatch = effect(() => {
      stack.depth.value
      stack.live.value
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

/** The route name that an address carries after its `#`; one that nobody could have made is taken as it is. */
export function nameInAddress({ hash } = location) {
  try {
    return decodeURI(hash.slice(1))
  } catch {
    return hash.slice(1)
  }
}

const depthOf = (state: { depth?: number } | null) => state?.depth ?? 0
