import { isRingShown } from '@/toolkit/device/screen'

const SCROLL_KEYS = new Set([' ', 'ArrowDown', 'ArrowUp', 'PageDown', 'PageUp', 'Home', 'End'])
/** Elements that handle some of the `SCROLL_KEYS` themselves. */
const KEYBOARD_CONTROLS = 'input, textarea, [role=slider], [aria-checked], [aria-pressed], [aria-expanded]'

/**
 * Makes keys such as Space and Page Down scroll the list in the middle of the screen. Browsers only scroll the focused
 * list, so the list in the middle is focused while the key is down.
 */
export function startScrollKeys() {
  addEventListener('keydown', lendFocus)
  addEventListener('keydown', leaveToBrowser, true)
}

/**
 * Hides keys pressed with Alt, Ctrl or Cmd from the app's controls, so that Alt and an arrow key, for instance, go back
 * in the browser instead of moving a slider. Enter is exempt, so that it still moves on to the next field.
 */
function leaveToBrowser(event: KeyboardEvent) {
  if (event.key === 'Enter' || !(event.altKey || event.ctrlKey || event.metaKey)) return
  event.stopPropagation()
  lendFocus(event)
}

function lendFocus(event: KeyboardEvent) {
  const focused = event.target as HTMLElement
  if (!SCROLL_KEYS.has(event.key) || event.defaultPrevented || focused.matches(KEYBOARD_CONTROLS)) return
  const list = document.elementFromPoint(innerWidth / 2, innerHeight / 2)?.closest<HTMLElement>('.scroll-y')
  if (!list) return
  const isFocusVisible = isRingShown()
  const isButton = event.key === ' ' && focused.matches('button, a')
  // If the list can scroll, Space presses a button only while the focus ring is shown. A card that was clicked earlier
  // still has the focus, but nobody expects Space to open it again.
  const handlesKey = isButton
    ? isFocusVisible || list.scrollHeight <= list.clientHeight
    : list.contains(focused)
  if (handlesKey) return
  const isFocusable = list.hasAttribute('tabindex')
  if (!isFocusable) list.tabIndex = -1
  list.focus({ preventScroll: true })
  const returnFocus = () => {
    const isStillFocused = document.activeElement === list
    list.blur()
    if (!isFocusable) list.removeAttribute('tabindex')
    if (isStillFocused) focused.focus({ preventScroll: true, focusVisible: isFocusVisible })
  }
  addEventListener('keyup', returnFocus, { once: true })
}
