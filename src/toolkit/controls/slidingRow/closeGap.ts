import { calm } from '@/toolkit/motion/calm'

const GAP_MS = 300

/** Called while `row` is about to leave the page: lets what lies around it glide into its new place. */
export function closeGap(row: Element) {
  if (calm.matches) return
  const places = neighbours(row).map((element) => ({ element, top: topOf(element) }))
  // By then the row is gone, and nothing has been painted yet.
  queueMicrotask(() => {
    const ways = places.map(({ element, top }) => top - topOf(element))
    places.forEach(({ element }, place) => {
      if (ways[place] && element.isConnected)
        element.animate(
          { transform: [`translateY(${ways[place]}px)`, 'none'] },
          // Added to what else moves it, such as the gap of a row that went just before.
          { duration: GAP_MS, easing: 'ease-in-out', composite: 'add' },
        )
    })
  })
}

const topOf = (element: Element) => element.getBoundingClientRect().top

/** All that a change of the row's height can move, up to the area that scrolls. */
function neighbours(row: Element): Element[] {
  const parent = row.parentElement
  if (!parent) return []
  const beside = [...parent.children].filter((child) => child !== row)
  return parent.matches('.scroll-y, .page') ? beside : [...beside, ...neighbours(parent)]
}
