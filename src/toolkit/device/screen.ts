import { signal } from '@preact/signals'

const read = () => ({ width: innerWidth, height: innerHeight })

/** The phone's logical size as it is now; where CSS will do, `vw` and `dvh` say the same. */
export const screenSize = signal(read())

addEventListener('resize', () => {
  const { width, height } = screenSize.peek()
  // A drawn phone keeps its size, but hears of each change of the window around it.
  if (innerWidth !== width || innerHeight !== height) screenSize.value = read()
})

/** Whether the phone is held sideways; as the style sheets' `flat:`, whose limit it repeats. */
export const isFlat = () => screenSize.value.height <= Math.min(540, screenSize.value.width)

/** Whether an element can be seen; Safari answers from 17.4. */
export const isShown = (element: Element) =>
  element.checkVisibility?.({ visibilityProperty: true }) ??
  (element.getClientRects().length > 0 && getComputedStyle(element).visibility === 'visible')

/** Whether the keyboard's ring marks the focus. Browsers also mark what was clicked, from the next key on. */
export const isRingShown = () => document.querySelector<HTMLElement>('.focus-ring')?.hidden === false

/** How much of the page's lower end the on-screen keyboard covers, in px: what stands there makes room by it. */
export const keyboardHeight = signal(0)

const visible = window.visualViewport
const readKeyboard = () => {
  // A page that is zoomed in shows less of itself without any keyboard.
  if (!visible || visible.scale > 1.01) return
  keyboardHeight.value = Math.max(0, Math.round(innerHeight - visible.height - visible.offsetTop))
}
visible?.addEventListener('resize', readKeyboard)
visible?.addEventListener('scroll', readKeyboard)
