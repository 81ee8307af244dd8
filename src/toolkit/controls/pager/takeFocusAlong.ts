import { isRingShown } from '@/toolkit/device/screen'
import { isTextField } from '@/toolkit/pages/focus'

/**
 * Takes the focus from a page that has gone out of sight, where browsers would go on reading, to its like on the new
 * page: from slide to slide, if they are buttons as a whole, or from "Next" to "Next". Without such a one it is let go.
 */
export function takeFocusAlong(from: Element, to: Element) {
  const focused = document.activeElement as HTMLElement
  if (!from.contains(focused)) return
  const next =
    focused === from.firstElementChild ? (to.firstElementChild as HTMLElement | null) : twinOf(focused, to)
  next?.focus({ preventScroll: true, focusVisible: isRingShown() })
  if (document.activeElement === focused) focused.blur()
}

/** The one button that is called the same. A field has none: older browsers would mark that button, whoever typed. */
function twinOf(focused: HTMLElement, page: Element) {
  if (isTextField(focused)) return
  const buttons = page.querySelectorAll<HTMLElement>('button:not([aria-hidden=true] *)')
  const [twin, another] = [...buttons].filter((one) => called(one) === called(focused))
  return another ? undefined : twin
}

const called = (element: Element) => element.ariaLabel ?? element.textContent
