/**
 * Runs in the page, and changes nothing there. Tells which enabled buttons in view can't be hit at their middle, and what
 * lies over them. What is scrolled out of sight, or can be scrolled free, does not count.
 */
export function coveredButtons(screen: Element) {
  const boxOf = (button: Element) => button.getClientRects()[0] ?? new DOMRect()
  const middleOf = (button: Element) => {
    const { x, y, width, height } = boxOf(button)
    return [x + width / 2, y + height / 2] as const
  }
  /** From the innermost to the outermost. */
  const around = (part: Element) => {
    const all: Element[] = []
    for (let one = part.parentElement; one; one = one.parentElement) all.push(one)
    return all
  }

  /** Nothing around the button cuts its middle off. */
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

  /** Whether it moves with what the area scrolls, unlike a header that stays in it. */
  const isScrolledBy = (area: Element, part: Element) =>
    area.contains(part) &&
    [part, ...around(part)]
      .filter((one) => one !== area && area.contains(one))
      .every((one) => getComputedStyle(one).position !== 'sticky')
  /** A bar lies over part of what is scrolled: somewhere in its area the button is free of it. */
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

  /** Of a pile of cards the one on top takes the finger. */
  const isInPile = (button: Element, cover: Element) => {
    const upper = cover.closest('button')
    return upper?.parentElement === button.parentElement && upper?.className === button.className
  }
  /** A tap elsewhere closes the list that its field has opened. */
  const isUnderList = (cover: Element) => cover.closest('[data-tied]') !== null
  /** A picture that fills most of the screen is tapped beside what lies on it. */
  const isGround = (button: Element) => {
    const { width, height } = boxOf(button)
    return width * height > (innerWidth * innerHeight) / 2
  }

  const nameOf = (part: Element) =>
    part.getAttribute('aria-label') || part.textContent?.trim().slice(0, 40) || part.getAttribute('class')
  return [...screen.querySelectorAll('button:enabled, a[href], [role=button]')]
    .filter((button) => !button.closest('[inert], [data-leaving], [aria-disabled=true]'))
    .filter((button) => button.checkVisibility({ opacityProperty: true, visibilityProperty: true }))
    .flatMap((button) => {
      const cover = isInSight(button) && document.elementFromPoint(...middleOf(button))
      if (!cover || button.contains(cover)) return []
      // Where the finger goes through the button to what that lies on, no scrolling helps.
      if (!cover.contains(button) && canBeScrolledFree(button, cover)) return []
      if (isInPile(button, cover) || isUnderList(cover) || isGround(button)) return []
      return `"${nameOf(button)}" lies under <${cover.localName}> "${nameOf(cover)}"`
    })
}
