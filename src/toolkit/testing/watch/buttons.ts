/**
 * Runs in the page, and changes nothing there. Returns the visible, enabled buttons that can't be tapped at their
 * centre, and what covers them. Buttons that are scrolled out of view don't count, nor do those that can be scrolled
 * out from under the cover.
 */
export function coveredButtons(screen: Element) {
  const boxOf = (button: Element) => button.getClientRects()[0] ?? new DOMRect()
  const middleOf = (button: Element) => {
    const { x, y, width, height } = boxOf(button)
    return [x + width / 2, y + height / 2] as const
  }
  /** All ancestors, from the innermost to the outermost. */
  const ancestorsOf = (element: Element) => {
    const ancestors: Element[] = []
    for (let ancestor = element.parentElement; ancestor; ancestor = ancestor.parentElement)
      ancestors.push(ancestor)
    return ancestors
  }

  /** Whether the button's centre is on the screen and not clipped by an ancestor. */
  const isInView = (button: Element) => {
    const [x, y] = middleOf(button)
    const isClipped = ancestorsOf(button).some((ancestor) => {
      const { left, right, top, bottom } = ancestor.getBoundingClientRect()
      if (x >= left && x < right && y >= top && y < bottom) return false
      const { overflow, clipPath } = getComputedStyle(ancestor)
      return overflow !== 'visible' || clipPath !== 'none'
    })
    return !isClipped && x >= 0 && y >= 0 && x < innerWidth && y < innerHeight
  }

  /** Whether `element` moves when `scroller` is scrolled, unlike a sticky header. */
  const isScrolledBy = (scroller: Element, element: Element) =>
    scroller.contains(element) &&
    [element, ...ancestorsOf(element)]
      .filter((inner) => inner !== scroller && scroller.contains(inner))
      .every((inner) => getComputedStyle(inner).position !== 'sticky')
  /** Whether scrolling can move the button out from under the cover, such as a bar that covers part of a list. */
  const canBeScrolledFree = (button: Element, cover: Element) => {
    const [x, y] = middleOf(button)
    return ancestorsOf(button).some((scroller) => {
      if (isScrolledBy(scroller, cover) || getComputedStyle(scroller).overflowY === 'visible') return false
      const highest = y - (scroller.scrollHeight - scroller.clientHeight - scroller.scrollTop)
      for (let position = highest; position <= y + scroller.scrollTop; position += 20) {
        const hit = document.elementFromPoint(x, position)
        if (hit && isScrolledBy(scroller, hit)) return true
      }
      return false
    })
  }

  /** Whether the button and its cover belong to a stack of cards, in which only the top card has to be reachable. */
  const isInStack = (button: Element, cover: Element) => {
    const upperCard = cover.closest('button')
    return upperCard?.parentElement === button.parentElement && upperCard?.className === button.className
  }
  /** Whether the cover is an open `AnchoredList`. It may cover buttons, since a tap beside the list closes it. */
  const isUnderList = (cover: Element) => cover.closest('[data-anchored]') !== null
  /** Whether the button fills most of the screen. It can then be tapped beside the element that covers its centre. */
  const fillsScreen = (button: Element) => {
    const { width, height } = boxOf(button)
    return width * height > (innerWidth * innerHeight) / 2
  }

  const nameOf = (element: Element) =>
    element.getAttribute('aria-label') ||
    element.textContent?.trim().slice(0, 40) ||
    element.getAttribute('class')
  return [...screen.querySelectorAll('button:enabled, a[href], [role=button]')]
    .filter((button) => !button.closest('[inert], [data-closing], [aria-disabled=true]'))
    .filter((button) => button.checkVisibility({ opacityProperty: true, visibilityProperty: true }))
    .flatMap((button) => {
      const cover = isInView(button) && document.elementFromPoint(...middleOf(button))
      if (!cover || button.contains(cover)) return []
      // An ancestor is hit if the button itself ignores taps (`pointer-events: none`). Scrolling can't help then.
      if (!cover.contains(button) && canBeScrolledFree(button, cover)) return []
      if (isInStack(button, cover) || isUnderList(cover) || fillsScreen(button)) return []
      return `"${nameOf(button)}" lies under <${cover.localName}> "${nameOf(cover)}"`
    })
}
