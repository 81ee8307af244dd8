import { effect, type ReadonlySignal, useSignal } from '@preact/signals'
import type { RefObject } from 'preact'
import { useLayoutEffect } from 'preact/hooks'
import type { PagerModel } from './PagerModel'

/**
 * Lets pages of any length scroll as one with what stands above them. The pager is as tall as the page it shows, and
 * each page comes back where it was left, unless the header is in view: then it starts at its top.
 * Gives how far down each page has to stand meanwhile, in px.
 */
export function usePagesInScroll(
  area: RefObject<HTMLElement | null>,
  pager: PagerModel,
  active: boolean,
): ReadonlySignal<readonly number[]> {
  const shifts = useSignal<readonly number[]>([])
  useLayoutEffect(() => {
    const pages = area.current
    const scroller = pages?.closest<HTMLElement>('.scroll-y')
    if (!active || !pages || !scroller) return
    const left: number[] = []
    let shown = pager.page.peek()

    const takeHeight = () => {
      const page = pages.children[shown] as HTMLElement
      pages.style.minHeight = `${Math.max(page.offsetHeight, scroller.clientHeight - pinnedAbove(pages))}px`
    }
    /** Where the scroller has to stand to show `page` as it was left. */
    const placeOf = (page: number) => {
      const way = pages.getBoundingClientRect().top - scroller.getBoundingClientRect().top
      const collapsed = scroller.scrollTop + way - pinnedAbove(pages)
      // Sizes are told in whole px, and a scroller rests on the screen's own: up to one px may seem to be missing.
      return scroller.scrollTop < collapsed - 1 ? scroller.scrollTop : Math.max(collapsed, left[page] ?? 0)
    }
    const unwatch = effect(() => {
      const page = pager.page.value
      if (pager.moving.value) {
        if (!shifts.peek().length)
          shifts.value = pager.away.map((_, other) =>
            other === shown ? 0 : scroller.scrollTop - placeOf(other),
          )
        return
      }
      shifts.value = []
      if (page === shown) return
      const place = placeOf(page)
      left[shown] = scroller.scrollTop
      shown = page
      takeHeight()
      scroller.scrollTop = place
    })
    // A page that is dropped on the way would take the height along, and with it the place of all others.
    const sizes = new ResizeObserver(() => {
      if (!pager.moving.peek()) takeHeight()
    })
    for (const element of [scroller, ...pages.children]) sizes.observe(element)
    return () => {
      unwatch()
      sizes.disconnect()
    }
  }, [])
  return shifts
}

/** How much of the scrolling area the sticky bar right above keeps for itself. */
function pinnedAbove(pages: HTMLElement) {
  const bar = pages.previousElementSibling as HTMLElement | null
  if (!bar) return 0
  const { position, top } = getComputedStyle(bar)
  return position === 'sticky' ? bar.offsetHeight + (Number.parseFloat(top) || 0) : 0
}
