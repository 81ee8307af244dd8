import { useRef } from 'preact/hooks'
import { STOPS } from '../nextStop'
import type { PagerModel } from './PagerModel'

/**
 * The keyboard also reaches pages out of sight. From page to page it turns them. From elsewhere it comes onto the one
 * that is shown, and back from there it leads out again.
 */
export function useWayByKeyboard(pager: PagerModel) {
  /** The page that it was led onto. */
  const ledTo = useRef<{ page: number; fromBelow: boolean }>(undefined)
  return (event: FocusEvent) => {
    const pages = event.currentTarget as HTMLElement
    const target = event.target as Element
    const reached = [...pages.children].findIndex((page) => page.contains(target))
    const away = pager.away[reached]?.peek() ?? 0
    if (Math.round(away)) requestAnimationFrame(() => unscroll(target))
    const shown = pager.chosen.peek()
    const wasOnPage = isOnPage(pages, event.relatedTarget as Element | null)
    // It is here, or on its way; or it stays on a page that has hardly begun to leave.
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
    // The focus ring has followed there already; this event is the older one, and would take it back.
    if (isLed) event.stopPropagation()
    else if (!wasOnPage && pager.moving.peek()) atRest(pager, () => isLost(pages) && enterShown())
    else {
      ledTo.current = undefined
      pager.go(Math.round(pager.position.peek() + away))
    }
  }
}

/** A chosen page that is still far away can't take the focus yet; it may be drawn only as it comes to rest. */
function atRest({ moving }: PagerModel, act: () => void) {
  const unwatch = moving.subscribe((isMoving) => {
    if (isMoving) return
    unwatch()
    requestAnimationFrame(act)
  })
}

/** Whether the focus stayed on a page that has left, or went with it. */
const isLost = (pages: Element) =>
  document.activeElement === document.body || pages.contains(document.activeElement)

/** To the first stop of a page, or to its last for who comes from below. One without any takes the focus as a whole. */
function enter(page: Element | undefined, fromBelow: boolean) {
  if (!page) return false
  const stops = stopsIn(page)
  const isThere = () => page.contains(document.activeElement)
  if (focusOne(fromBelow ? stops.reverse() : stops, isThere)) return true
  focusWhole(page)
  return isThere()
}

/** A page of mere text takes the focus only for as long as it has it. */
export function focusWhole(page?: Element, options?: FocusOptions) {
  const whole = page?.firstElementChild as HTMLElement | null | undefined
  if (!whole) return
  if (whole.tabIndex < 0) {
    whole.tabIndex = -1
    whole.addEventListener('blur', () => whole.removeAttribute('tabindex'), { once: true })
  }
  whole.focus(options)
}

/** To what stands right above the pages, or right below them. */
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

/** The pager itself, which can have the focus too, is no page. */
const isOnPage = (pages: Element, element: Element | null) => element !== pages && pages.contains(element)

const stopsIn = (area?: Element | null) => [
  ...(area?.querySelectorAll<HTMLElement>(`:is(${STOPS}):not([tabindex="-1"])`) ?? []),
]

/** The first one that takes it; another pager may lead it on from there. */
const focusOne = (stops: readonly HTMLElement[], isThere: () => boolean) =>
  stops.some((stop) => {
    stop.focus()
    return isThere()
  })

/** The browser shifts what lies around a page to show what has the focus on it, even what never scrolls. */
function unscroll(target: Element) {
  for (let box = target.parentElement; box; box = box.parentElement)
    if (box.scrollLeft && getComputedStyle(box).overflowX === 'hidden') box.scrollLeft = 0
}
