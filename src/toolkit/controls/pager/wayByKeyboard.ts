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
    if (!Math.round(away)) return
    requestAnimationFrame(() => unscroll(target))
    const shown = pager.chosen.peek()
    // It is on its way here.
    if (reached === shown) return
    const down = reached > shown
    const wasOnPage = isOnPage(pages, event.relatedTarget as Element | null)
    const isWayBack = ledTo.current?.page === shown && ledTo.current.fromBelow === down
    if (wasOnPage ? isWayBack && leave(pages, down) : enter(pages.children[shown], down)) {
      if (!wasOnPage) ledTo.current = { page: shown, fromBelow: down }
      event.stopPropagation()
    } else {
      ledTo.current = undefined
      pager.go(Math.round(pager.position.peek() + away))
    }
  }
}

/** To the first stop of a page, or to its last for who comes from below. One without any takes the focus as a whole. */
function enter(page: Element | undefined, fromBelow: boolean) {
  if (!page) return false
  const stops = stopsIn(page)
  const isThere = () => page.contains(document.activeElement)
  if (focusOne(fromBelow ? stops.reverse() : stops, isThere)) return true
  const whole = page.firstElementChild as HTMLElement | null
  if (!whole) return false
  whole.tabIndex = -1
  whole.addEventListener('blur', () => whole.removeAttribute('tabindex'), { once: true })
  return focusOne([whole], isThere)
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
