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
  const around = (part: Element) => {
    const all: Element[] = []
    for (let one = part.parentElement; one; one = one.parentElement) all.push(one)
    return all
  }

  /** Whether the button's centre is on the screen and not clipped by an ancestor. */
  const isInSight = (button: Element) => {
    const [x, y] = middleOf(button)
    const cuts = around(button).some((one) => {
      const { left, right, top, bottom } = one.getBoundingClientRect()
      if (x >= left && x < right && y >= top && y < bottom) return false
      const { overflow, clipPath } = getComputedStyle(one)
      return overflow !== 'visible' || clipPath !== 'none'
    })
    return !cuts && x >= 0 && y >= 0 && x < innerWidth && y < innerHeight
  }

  /** Whether `part` moves when `area` is scrolled, unlike a sticky header. */
  const isScrolledBy = (area: Element, part: Element) =>
    area.contains(part) &&
    [part, ...around(part)]
      .filter((one) => one !== area && area.contains(one))
      .every((one) => getComputedStyle(one).position !== 'sticky')
  /** Whether scrolling can move the button out from under the cover, such as a bar that covers part of a list. */
  const canBeScrolledFree = (button: Element, cover: Element) => {
    const [x, y] = middleOf(button)
    return around(button).some((area) => {
      if (isScrolledBy(area, cover) || getComputedStyle(area).overflowY === 'visible') return false
      const highest = y - (area.scrollHeight - area.clientHeight - area.scrollTop)
      for (let place = highest; place <= y + area.scrollTop; place += 20) {
        const there = document.elementFromPoint(x, place)
        if (there && isScrolledBy(area, there)) return true
      }
      return false
    })
  }

  /** Whether the button and its cover belong to a stack of cards, in which only the top card has to be reachable. */
  const isInPile = (button: Element, cover: Element) => {
    const upper = cover.closest('button')
    return upper?.parentElement === button.parentElement && upper?.className === button.className
  }
  /** Whether the cover is an open list that is tied to a field. A tap elsewhere closes such a list. */
  const isUnderList = (cover: Element) => cover.closest('[data-anchored]') !== null
  /** Whether the button fills most of the screen. It can then be tapped beside the element that covers its centre. */
  const isGround = (button: Element) => {
    const { width, height } = boxOf(button)
    return width * height > (innerWidth * innerHeight) / 2
  }

  const nameOf = (part: Element) =>
    part.getAttribute('aria-label') || part.textContent?.trim().slice(0, 40) || part.getAttribute('class')
  return [...screen.querySelectorAll('button:enabled, a[href], [role=button]')]
    .filter((button) => !button.closest('[inert], [data-closing], [aria-disabled=true]'))
    .filter((button) => button.checkVisibility({ opacityProperty: true, visibilityProperty: true }))
    .flatMap((button) => {
      const cover = isInSight(button) && document.elementFromPoint(...middleOf(button))
      if (!cover || button.contains(cover)) return []
      // If `cover` is an ancestor of the button, taps go through the button to it, and scrolling doesn't help.
      if (!cover.contains(button) && canBeScrolledFree(button, cover)) return []
      if (isInPile(button, cover) || isUnderList(cover) || isGround(button)) return []
      return `"${nameOf(button)}" lies under <${cover.localName}> "${nameOf(cover)}"`
    })
}
