import { effect, type ReadonlySignal, useSignal } from '@preact/signals'
import type { RefObject } from 'preact'
import { useLayoutEffect } from 'preact/hooks'
import type { PagerModel } from './PagerModel'

/**
 * Lets pages of any height share one scroll container with the header above them: the pager is as tall as the page it
 * shows. Each page keeps its scroll position, but while the header is in view, a page that slides in starts at its top.
 * Returns a vertical offset for each page, in px. While the pager moves, it places a page that slides in where the page
 * will be once its scroll position has been restored.
 */
export function useAutoHeight(
  element: RefObject<HTMLElement | null>,
  pager: PagerModel,
  isActive: boolean,
): ReadonlySignal<readonly number[]> {
  const offsets = useSignal<readonly number[]>([])
  useLayoutEffect(() => {
    const pages = element.current
    const scroller = pages?.closest<HTMLElement>('.scroll-y')
    if (!isActive || !pages || !scroller) return
    const savedScrollTops: number[] = []
    let shownPage = pager.page.peek()

    const updateHeight = () => {
      const page = pages.children[shownPage] as HTMLElement
      pages.style.minHeight = `${Math.max(page.offsetHeight, scroller.clientHeight - stickyBarHeight(pages))}px`
    }
    /** Returns the scroll position to restore when `page` is shown. */
    const scrollTopOf = (page: number) => {
      const distance = pages.getBoundingClientRect().top - scroller.getBoundingClientRect().top
      const pinnedScrollTop = scroller.scrollTop + distance - stickyBarHeight(pages)
      // Allow for 1 px of rounding: element sizes are rounded to whole px, scroll positions to device pixels.
      return scroller.scrollTop < pinnedScrollTop - 1
        ? scroller.scrollTop
        : Math.max(pinnedScrollTop, savedScrollTops[page] ?? 0)
    }
    const stopEffect = effect(() => {
      const page = pager.page.value
      if (pager.moving.value) {
        if (!offsets.peek().length)
          offsets.value = pager.distances.map((_, index) =>
            index === shownPage ? 0 : scroller.scrollTop - scrollTopOf(index),
          )
        return
      }
      offsets.value = []
      if (page === shownPage) return
      const scrollTop = scrollTopOf(page)
      savedScrollTops[shownPage] = scroller.scrollTop
      shownPage = page
      updateHeight()
      scroller.scrollTop = scrollTop
    })
    // Keep the height while the pager moves: if unmounting a page reduced it, the scroll position would be lost.
    const resizeObserver = new ResizeObserver(() => {
      if (!pager.moving.peek()) updateHeight()
    })
    for (const element of [scroller, ...pages.children]) resizeObserver.observe(element)
    return () => {
      stopEffect()
      resizeObserver.disconnect()
    }
  }, [])
  return offsets
}

/** Returns the height in px that a sticky bar right above the pages takes up at the top of the scroll container. */
function stickyBarHeight(pages: HTMLElement) {
  const bar = pages.previousElementSibling as HTMLElement | null
  if (!bar) return 0
  const { position, top } = getComputedStyle(bar)
  return position === 'sticky' ? bar.offsetHeight + (Number.parseFloat(top) || 0) : 0
}
