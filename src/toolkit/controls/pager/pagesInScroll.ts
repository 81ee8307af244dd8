import { effect, type ReadonlySignal, useSignal } from '@preact/signals'
import type { RefObject } from 'preact'
import { useLayoutEffect } from 'preact/hooks'
import type { PagerModel } from './PagerModel'

/**
 * Lets pages of any height share one scroll container with the header above them. The pager is as tall as the page it
 * shows. A page that is turned back to has its old scroll position, unless the header is in view: then it starts at its
 * top. Returns the vertical offset in px that each page needs for this while the pager moves.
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
    /** Returns the scroll position at which `page` is shown as it was left. */
    const placeOf = (page: number) => {
      const way = pages.getBoundingClientRect().top - scroller.getBoundingClientRect().top
      const collapsed = scroller.scrollTop + way - pinnedAbove(pages)
      // Element sizes are rounded to whole px, scroll positions to device pixels: `scrollTop` may be up to 1 px short.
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
    // Keep the height while the pager moves: a page unmounted on the way would reduce it, and lose the scroll position.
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

/** Returns the height in px that a sticky bar right above the pages takes up at the top of the scroll container. */
function pinnedAbove(pages: HTMLElement) {
  const bar = pages.previousElementSibling as HTMLElement | null
  if (!bar) return 0
  const { position, top } = getComputedStyle(bar)
  return position === 'sticky' ? bar.offsetHeight + (Number.parseFloat(top) || 0) : 0
}
