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
    const from = event.relatedTarget as Element | null
    const wasOnPage = from !== pages && pages.contains(from)
    if (!wasOnPage) ledTo.current = undefined
    const reached = [...pages.children].findIndex((page) => page.contains(target))
    const away = pager.away[reached]?.peek() ?? 0
    if (!Math.round(away)) return
    requestAnimationFrame(() => unscroll(target))
    const shown = pager.chosen.peek()
    const down = reached > shown
    const isWayBack = ledTo.current?.page === shown && ledTo.current.fromBelow === down
    if (!wasOnPage) ledTo.current = { page: shown, fromBelow: down }
    if (wasOnPage ? isWayBack && leave(pages, down) : enter(pages.children[shown], down))
      event.stopPropagation()
    else pager.go(Math.round(pager.position.peek() + away))
  }
}

/** To the first stop of a page, or to its last for who comes from below. One without any takes the focus as a whole. */
function enter(page: Element | undefined, fromBelow: boolean) {
  const stops = stopsIn(page)
  if (focusOne(fromBelow ? stops.reverse() : stops)) return true
  const whole = page?.firstElementChild as HTMLElement | null
  if (!whole) return false
  whole.tabIndex = -1
  whole.addEventListener('blur', () => whole.removeAttribute('tabindex'), { once: true })
  return focusOne([whole])
}

/** To what stands right above the pages, or right below them. */
function leave(pages: HTMLElement, down: boolean) {
  const stops = stopsIn(pages.closest('.page, .overlay'))
  const side = down ? Node.DOCUMENT_POSITION_FOLLOWING : Node.DOCUMENT_POSITION_PRECEDING
  const beside = stops.filter((stop) => pages.compareDocumentPosition(stop) === side)
  return focusOne(down ? beside : [pages, ...beside.reverse()])
}

const stopsIn = (area?: Element | null) => [
  ...(area?.querySelectorAll<HTMLElement>(`:is(${STOPS}):not([tabindex="-1"])`) ?? []),
]

const focusOne = (stops: readonly HTMLElement[]) =>
  stops.some((stop) => {
    stop.focus()
    return document.activeElement === stop
  })

/** The browser shifts what lies around a page to show what has the focus on it, even what never scrolls. */
function unscroll(target: Element) {
  for (let box = target.parentElement; box; box = box.parentElement)
    if (box.scrollLeft && getComputedStyle(box).overflowX === 'hidden') box.scrollLeft = 0
}
