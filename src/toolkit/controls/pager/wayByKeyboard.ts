import { useRef } from 'preact/hooks'
import { TAB_STOPS } from '../tabStops'
import type { PagerModel } from './PagerModel'

/**
 * Returns a `focusin` handler for a pager, as the Tab key also reaches off-screen pages. Tabbing from page to page
 * turns the pager. Tabbing in from outside focuses the page that is shown, and tabbing back leads out again.
 */
export function useWayByKeyboard(pager: PagerModel) {
  /** The page to which the focus was redirected as it entered the pager, and from which side it came. */
  const ledTo = useRef<{ page: number; fromBelow: boolean }>(undefined)
  return (event: FocusEvent) => {
    const pages = event.currentTarget as HTMLElement
    const target = event.target as Element
    const reached = [...pages.children].findIndex((page) => page.contains(target))
    const away = pager.away[reached]?.peek() ?? 0
    if (Math.round(away)) requestAnimationFrame(() => unscroll(target))
    const shown = pager.chosen.peek()
    const wasOnPage = isOnPage(pages, event.relatedTarget as Element | null)
    // Nothing to do for the pager itself, for the chosen page, and within a page that has hardly begun to slide out.
    if (reached < 0 || reached === shown || (wasOnPage && !Math.round(away))) return
    const down = reached > shown
    const isWayBack = ledTo.current?.page === shown && ledTo.current.fromBelow === down
    const enterShown = () => {
      const page = pager.chosen.peek()
      const isIn = enter(pages.children[page], down)
      if (isIn) ledTo.current = { page, fromBelow: down }
      return isIn
    }
    const isLed = wasOnPage ? isWayBack && leave(pages, down) : enterShown()
    // Moving the focus has already fired a newer `focusin`. This older event would move the focus ring back.
    if (isLed) event.stopPropagation()
    else if (!wasOnPage && pager.moving.peek()) atRest(pager, () => isLost(pages) && enterShown())
    else {
      ledTo.current = undefined
      pager.go(Math.round(pager.position.peek() + away))
    }
  }
}

/** Calls `act` once the pager rests. Until then, a page from far away can't be focused: it is hidden or unmounted. */
function atRest({ moving }: PagerModel, act: () => void) {
  const unwatch = moving.subscribe((isMoving) => {
    if (isMoving) return
    unwatch()
    requestAnimationFrame(act)
  })
}

/** Whether the focus is still on a page that has slid out, or was lost when that page was unmounted. */
const isLost = (pages: Element) =>
  document.activeElement === document.body || pages.contains(document.activeElement)

/** Focuses the first tab stop of a page, or the last one if `fromBelow`. A page without any is focused as a whole. */
function enter(page: Element | undefined, fromBelow: boolean) {
  if (!page) return false
  const stops = stopsIn(page)
  const isThere = () => page.contains(document.activeElement)
  if (focusOne(fromBelow ? stops.reverse() : stops, isThere)) return true
  focusWhole(page)
  return isThere()
}

/** Focuses the root element of a page. If it can't be focused, like text, it gets a `tabindex` until it is blurred. */
export function focusWhole(page?: Element, options?: FocusOptions) {
  const whole = page?.firstElementChild as HTMLElement | null | undefined
  if (!whole) return
  if (whole.tabIndex < 0) {
    whole.tabIndex = -1
    whole.addEventListener('blur', () => whole.removeAttribute('tabindex'), { once: true })
  }
  whole.focus(options)
}

/** Moves the focus off the pages: if `down`, to the next tab stop below, else to the pager itself or the stop above. */
function leave(pages: HTMLElement, down: boolean) {
  const side = down ? Node.DOCUMENT_POSITION_FOLLOWING : Node.DOCUMENT_POSITION_PRECEDING
  const beside = stopsIn(pages.closest('.page, .overlay')).filter(
    (stop) => pages.compareDocumentPosition(stop) === side,
  )
  return focusOne(
    down ? beside : [pages, ...beside.reverse()],
    () => !isOnPage(pages, document.activeElement),
  )
}

/** Whether `element` is on one of the pages. The pager itself, which can have the focus too, does not count. */
const isOnPage = (pages: Element, element: Element | null) => element !== pages && pages.contains(element)

const stopsIn = (area?: Element | null) => [
  ...(area?.querySelectorAll<HTMLElement>(`:is(${TAB_STOPS}):not([tabindex="-1"])`) ?? []),
]

/**
 * Focuses the first of the `stops` that accepts the focus. `isThere` checks that, not a comparison with the stop:
 * if the stop is in another pager, that pager may already have moved the focus on.
 */
const focusOne = (stops: readonly HTMLElement[], isThere: () => boolean) =>
  stops.some((stop) => {
    stop.focus()
    return isThere()
  })

/** Resets `scrollLeft` of ancestors with `overflow: hidden`: browsers scroll even these to reveal a focused element. */
function unscroll(target: Element) {
  for (let box = target.parentElement; box; box = box.parentElement)
    if (box.scrollLeft && getComputedStyle(box).overflowX === 'hidden') box.scrollLeft = 0
}
