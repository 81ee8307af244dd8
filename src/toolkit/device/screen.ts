import { signal } from '@preact/signals'

const readSize = () => ({ width: innerWidth, height: innerHeight })

/** The current size of the viewport in px. In CSS, use `vw` and `dvh` instead. */
export const screenSize = signal(readSize())

addEventListener('resize', () => {
  const { width, height } = screenSize.peek()
  // On desktop, the page around the app's iframe dispatches `resize` here even if the iframe's size is unchanged.
  if (innerWidth !== width || innerHeight !== height) screenSize.value = readSize()
})

/** Whether the phone is in landscape. Uses the same limit as the CSS variant `sideways:`. */
export const isSideways = () => screenSize.value.height <= Math.min(540, screenSize.value.width)

/** Whether an element is visible. Safari supports `checkVisibility` only from 17.4 on. */
export const isShown = (element: Element) =>
  element.checkVisibility?.({ visibilityProperty: true }) ??
  (element.getClientRects().length > 0 && getComputedStyle(element).visibility === 'visible')

/** Whether the focus ring is shown. `:focus-visible` won't do: it also matches clicked elements after a key press. */
export const isRingShown = () => document.querySelector<HTMLElement>('.focus-ring')?.hidden === false

/** Height in px that the on-screen keyboard covers. Elements at the bottom of the page use it to stay visible. */
export const keyboardHeight = signal(0)

const viewport = window.visualViewport
const readKeyboard = () => {
  // On a page that is zoomed in, the visual viewport is smaller even without a keyboard.
  if (!viewport || viewport.scale > 1.01) return
  keyboardHeight.value = Math.max(0, Math.round(innerHeight - viewport.height - viewport.offsetTop))
}
viewport?.addEventListener('resize', readKeyboard)
viewport?.addEventListener('scroll', readKeyboard)
