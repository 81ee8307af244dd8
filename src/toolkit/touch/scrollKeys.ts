import { isRingShown } from '@/toolkit/device/screen'

const KEYS = new Set([' ', 'ArrowDown', 'ArrowUp', 'PageDown', 'PageUp', 'Home', 'End'])
/** What has another use for them. */
const FIELDS = 'input, textarea, [role=slider], [aria-checked], [aria-pressed], [aria-expanded]'

/**
 * Lets the keys that scroll a page scroll the list in the middle of it. The browser does so with the list that has the
 * focus, so that list borrows it for as long as the key is down.
 */
export function startScrollKeys() {
  addEventListener('keydown', lendFocus)
  addEventListener('keydown', leaveToBrowser, true)
}

/**
 * A key held with Alt, Ctrl or Cmd is the browser's, whatever has the focus: Alt and an arrow lead back. Nothing on the
 * page hears of it, but for Enter, which goes on to the next field also with them.
 */
function leaveToBrowser(event: KeyboardEvent) {
  if (event.key === 'Enter' || !(event.altKey || event.ctrlKey || event.metaKey)) return
  event.stopPropagation()
  lendFocus(event)
}

function lendFocus(event: KeyboardEvent) {
  const focused = event.target as HTMLElement
  if (!KEYS.has(event.key) || event.defaultPrevented || focused.matches(FIELDS)) return
  const list = document.elementFromPoint(innerWidth / 2, innerHeight / 2)?.closest<HTMLElement>('.scroll-y')
  if (!list) return
  const isMarked = isRingShown()
  const isButton = event.key === ' ' && focused.matches('button, a')
  // Nobody expects a card to open again that was clicked some time ago.
  const keepsKey = isButton ? isMarked || list.scrollHeight <= list.clientHeight : list.contains(focused)
  if (keepsKey) return
  const takesFocus = list.hasAttribute('tabindex')
  if (!takesFocus) list.tabIndex = -1
  list.focus({ preventScroll: true })
  const giveBack = () => {
    const isStillHere = document.activeElement === list
    list.blur()
    if (!takesFocus) list.removeAttribute('tabindex')
    if (isStillHere) focused.focus({ preventScroll: true, focusVisible: isMarked })
  }
  addEventListener('keyup', giveBack, { once: true })
}
