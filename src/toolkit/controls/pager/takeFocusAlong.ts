/**
 * Takes the focus from a page that has gone out of sight, where browsers would go on reading, to the one button that is
 * called the same on the new page: Enter leads on from slide to slide. Without such a one it is let go.
 */
export function takeFocusAlong(from: Element, to: Element) {
  const focused = document.activeElement as HTMLElement
  if (!from.contains(focused)) return
  const [twin, another] = [...to.querySelectorAll('button')].filter((one) => called(one) === called(focused))
  if (!twin || another) return focused.blur()
  twin.focus({ preventScroll: true, focusVisible: focused.matches(':focus-visible') })
}

const called = (element: Element) => element.ariaLabel ?? element.textContent
