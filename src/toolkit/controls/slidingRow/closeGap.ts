import { reducedMotion } from '@/toolkit/motion/reducedMotion'
import { ignoreDoubleTap } from '@/toolkit/touch/doubleTapGuard'

const SLIDE_TIMING = { duration: 300, easing: 'ease-in-out' }

/**
 * Slides the elements around `row` to their new positions. Call it after the list has changed, but while `row` is still
 * in the document: the new positions are read a microtask later, once the list has been rendered.
 */
export function closeGap(row: Element) {
  // Ignore the second tap of a double tap, which would remove the next row, too.
  ignoreDoubleTap()
  if (reducedMotion.matches) return
  const next = row.nextElementSibling
  const oldPositions = neighbours(row).map((element) => ({ element, top: topOf(element) }))
  // When the microtask runs, the row has been removed, but nothing has been painted yet.
  queueMicrotask(() => {
    const distances = oldPositions.map(({ element, top }) => top - topOf(element))
    oldPositions.forEach(({ element }, index) => {
      const distance = distances[index]
      if (!distance || !element.isConnected) return
      // `add` combines this animation with others still running, such as those for a row that was removed just before.
      element.animate(
        { transform: [`translateY(${distance}px)`, 'none'] },
        { ...SLIDE_TIMING, composite: 'add' },
      )
      if (element === next) extendOverGap(element, distance)
    })
  })
}

/**
 * Extends `row` over the closing gap above it, so that a touch in the gap swipes this row. Users who clear a list swipe
 * in the same place again and again.
 */
function extendOverGap(row: Element, height: number) {
  const gap = document.createElement('div')
  gap.style.cssText = `position:absolute; inset:auto 0 100%; height:${height}px; transform-origin:bottom`
  row.append(gap)
  gap.animate({ transform: ['scaleY(1)', 'scaleY(0)'] }, SLIDE_TIMING).onfinish = () => gap.remove()
}

const topOf = (element: Element) => element.getBoundingClientRect().top

/** Returns all elements that can move when the row's height changes, up to the scroll container. */
function neighbours(row: Element): Element[] {
  const parent = row.parentElement
  if (!parent) return []
  const siblings = [...parent.children].filter((child) => child !== row)
  return parent.matches('.scroll-y, .page') ? siblings : [...siblings, ...neighbours(parent)]
}
