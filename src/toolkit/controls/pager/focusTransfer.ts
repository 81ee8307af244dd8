import { isRingShown } from '@/toolkit/device/screen'
import { isTextField } from '@/toolkit/pages/focus'

/**
 * Moves the focus from a page that is now off-screen, where screen readers would go on reading, to the matching element
 * on the new page: the whole page if each page is one large button, otherwise a button with the same name, such as
 * "Next". If there is no match, the focused element is blurred.
 */
export function transferFocus(from: Element, to: Element) {
  const focused = document.activeElement as HTMLElement
  if (!from.contains(focused)) return
  const next =
    focused === from.firstElementChild
      ? (to.firstElementChild as HTMLElement | null)
      : findSameButton(focused, to)
  next?.focus({ preventScroll: true, focusVisible: isRingShown() })
  if (document.activeElement === focused) focused.blur()
}

/**
 * Returns the button of `page` with the same name as `focused`, if there is exactly one. Returns nothing for a text
 * field: if the focus moved from there to a button, older browsers would draw a focus ring, even for touch users.
 */
function findSameButton(focused: HTMLElement, page: Element) {
  if (isTextField(focused)) return
  const buttons = page.querySelectorAll<HTMLElement>('button:not([aria-hidden=true] *)')
  const [match, secondMatch] = [...buttons].filter((button) => nameOf(button) === nameOf(focused))
  return secondMatch ? undefined : match
}

const nameOf = (element: Element) => element.ariaLabel ?? element.textContent
