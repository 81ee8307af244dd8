import { calm } from '@/toolkit/motion/calm'
import { noteArrival } from '@/toolkit/touch/doubleTapGuard'

const GLIDE = { duration: 300, easing: 'ease-in-out' }

/** Called while `row` is about to leave the page: lets what lies around it glide into its new place. */
export function closeGap(row: Element) {
  // The second tap of a double tap must not take the next row, too.
  noteArrival()
  if (calm.matches) return
  const next = row.nextElementSibling
  const places = neighbours(row).map((element) => ({ element, top: topOf(element) }))
  // By then the row is gone, and nothing has been painted yet.
  queueMicrotask(() => {
    const ways = places.map(({ element, top }) => top - topOf(element))
    places.forEach(({ element }, place) => {
      const way = ways[place]
      if (!way || !element.isConnected) return
      // Added to what else moves it, such as the gap of a row that went just before.
      element.animate({ transform: [`translateY(${way}px)`, 'none'] }, { ...GLIDE, composite: 'add' })
      if (element === next) lendGap(element, way)
    })
  })
}

/** Who clears a list swipes in one place again and again: a finger in the gap takes the row that comes into it. */
function lendGap(row: Element, height: number) {
  const gap = document.createElement('div')
  gap.style.cssText = `position:absolute; inset:auto 0 100%; height:${height}px; transform-origin:bottom`
  row.append(gap)
  gap.animate({ transform: ['scaleY(1)', 'scaleY(0)'] }, GLIDE).onfinish = () => gap.remove()
}

const topOf = (element: Element) => element.getBoundingClientRect().top

/** All that a change of the row's height can move, up to the area that scrolls. */
function neighbours(row: Element): Element[] {
  const parent = row.parentElement
  if (!parent) return []
  const beside = [...parent.children].filter((child) => child !== row)
  return parent.matches('.scroll-y, .page') ? beside : [...beside, ...neighbours(parent)]
}
