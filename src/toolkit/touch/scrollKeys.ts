const KEYS = new Set([' ', 'ArrowDown', 'ArrowUp', 'PageDown', 'PageUp', 'Home', 'End'])

/**
 * Lets the keys that scroll a page scroll the list in the middle of it. The browser does so with the list that has the
 * focus, so that list borrows it for as long as the key is down.
 */
export function startScrollKeys() {
  addEventListener('keydown', (event) => {
    const focused = event.target as HTMLElement
    if (!KEYS.has(event.key) || event.defaultPrevented || keepsKey(focused, event.key)) return
    const list = document.elementFromPoint(innerWidth / 2, innerHeight / 2)?.closest<HTMLElement>('.scroll-y')
    if (!list || list.contains(focused)) return
    // What was clicked wears no ring, though from this key on the browser would mark it.
    const focusVisible = document.querySelector<HTMLElement>('.focus-ring')?.hidden === false
    const takesFocus = list.hasAttribute('tabindex')
    if (!takesFocus) list.tabIndex = -1
    list.focus({ preventScroll: true })
    const giveBack = () => {
      const isStillHere = document.activeElement === list
      list.blur()
      if (!takesFocus) list.removeAttribute('tabindex')
      if (isStillHere) focused.focus({ preventScroll: true, focusVisible })
    }
    addEventListener('keyup', giveBack, { once: true })
  })
}

/** Fields and sliders have another use for these keys, and buttons for one of them, unless they are the tab shown. */
const keepsKey = (focused: HTMLElement, key: string) =>
  focused.matches('input, textarea, [role=slider]') ||
  (key === ' ' && focused.matches('button:not([aria-current=page], [aria-selected=true]), a'))
