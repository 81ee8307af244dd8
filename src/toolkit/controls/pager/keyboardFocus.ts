import { useRef } from 'preact/hooks'
import { TAB_STOPS } from '../tabStops'
import type { PagerModel } from './PagerModel'

/**
 * Returns a `focusin` handler for a pager. The Tab key also reaches off-screen pages: tabbing to one from the shown
 * page turns the pager. Tabbing in from outside focuses the shown page, and tabbing back from there leaves the pager.
 */
export function useKeyboardFocus(pager: PagerModel) {
  /**
   * Remembers how the user last tabbed into the pager: to which page, and whether from its end, with Shift+Tab. If the
   * user then tabs back in the direction they came from, the focus leaves the pager instead of turning the page.
   */
  const lastRedirect = useRef<{ page: number; fromEnd: boolean }>(undefined)
  return (event: FocusEvent) => {
    const pages = event.currentTarget as HTMLElement
    const target = event.target as Element
    const focusedPage = [...pages.children].findIndex((page) => page.contains(target))
    const distance = pager.distances[focusedPage]?.peek() ?? 0
    if (Math.round(distance)) requestAnimationFrame(() => resetScroll(target))
    const shownPage = pager.chosen.peek()
    const wasOnPage = isOnPage(pages, event.relatedTarget as Element | null)
    // Nothing to do on the pager itself, the chosen page, or when tabbing within a page that is still mostly in view.
    if (focusedPage < 0 || focusedPage === shownPage || (wasOnPage && !Math.round(distance))) return
    const isAfterShown = focusedPage > shownPage
    const isReturning =
      lastRedirect.current?.page === shownPage && lastRedirect.current.fromEnd === isAfterShown
    const focusShownPage = () => {
      const page = pager.chosen.peek()
      const isFocused = focusPage(pages.children[page], isAfterShown)
      if (isFocused) lastRedirect.current = { page, fromEnd: isAfterShown }
      return isFocused
    }
    const isRedirected = wasOnPage ? isReturning && leavePages(pages, isAfterShown) : focusShownPage()
    // Moving the focus has already fired a newer `focusin`. This older event would move the focus ring back.
    if (isRedirected) event.stopPropagation()
    else if (!wasOnPage && pager.moving.peek())
      whenIdle(pager, () => isStillInPager(pages) && focusShownPage())
    else {
      lastRedirect.current = undefined
      pager.go(Math.round(pager.position.peek() + distance))
    }
  }
}

/** Calls `callback` once the pager rests. Until then, a page from far away may be hidden or unmounted. */
function whenIdle({ moving }: PagerModel, callback: () => void) {
  const unsubscribe = moving.subscribe((isMoving) => {
    if (isMoving) return
    unsubscribe()
    requestAnimationFrame(callback)
  })
}

/** True unless the user has moved the focus out of the pager. It is on `body` if it was lost when its page slid out. */
const isStillInPager = (pages: Element) =>
  document.activeElement === document.body || pages.contains(document.activeElement)

/** Focuses the first tab stop of a page, or the last one if `fromEnd`. If there is none, focuses the whole page. */
function focusPage(page: Element | undefined, fromEnd: boolean) {
  if (!page) return false
  const stops = tabStopsIn(page)
  const hasFocus = () => page.contains(document.activeElement)
  if (focusFirst(fromEnd ? stops.reverse() : stops, hasFocus)) return true
  focusRoot(page)
  return hasFocus()
}

/** Focuses the root element of a page. An element that isn't focusable gets a `tabindex` until it is blurred. */
export function focusRoot(page?: Element, options?: FocusOptions) {
  const root = page?.firstElementChild as HTMLElement | null | undefined
  if (!root) return
  if (root.tabIndex < 0) {
    root.tabIndex = -1
    root.addEventListener('blur', () => root.removeAttribute('tabindex'), { once: true })
  }
  root.focus(options)
}

/** Moves the focus off the pages: to the next tab stop if `forward`, else to the pager itself or the stop before it. */
function leavePages(pages: HTMLElement, forward: boolean) {
  const side = forward ? Node.DOCUMENT_POSITION_FOLLOWING : Node.DOCUMENT_POSITION_PRECEDING
  const outside = tabStopsIn(pages.closest('.page, .overlay')).filter(
    (stop) => pages.compareDocumentPosition(stop) === side,
  )
  return focusFirst(
    forward ? outside : [pages, ...outside.reverse()],
    () => !isOnPage(pages, document.activeElement),
  )
}

/** Whether `element` is on one of the pages. The pager itself, which can have the focus too, does not count. */
const isOnPage = (pages: Element, element: Element | null) => element !== pages && pages.contains(element)

const tabStopsIn = (area?: Element | null) => [
  ...(area?.querySelectorAll<HTMLElement>(`:is(${TAB_STOPS}):not([tabindex="-1"])`) ?? []),
]

/**
 * Focuses the first of the `stops` that accepts the focus, as reported by `isDone`. Comparing `document.activeElement`
 * with the stop would not do: if the stop is in another pager, that pager may already have moved the focus on.
 */
const focusFirst = (stops: readonly HTMLElement[], isDone: () => boolean) =>
  stops.some((stop) => {
    stop.focus()
    return isDone()
  })

/** Resets `scrollLeft` of ancestors with `overflow: hidden`: browsers scroll even these to reveal a focused element. */
function resetScroll(target: Element) {
  for (let box = target.parentElement; box; box = box.parentElement)
    if (box.scrollLeft && getComputedStyle(box).overflowX === 'hidden') box.scrollLeft = 0
}
