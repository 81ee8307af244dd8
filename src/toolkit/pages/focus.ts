import { effect } from '@preact/signals'
import { removePageName, setPageName } from './pageName'
import type { Entry, Stack } from './stack'

const INPUT_EVENTS = ['pointerdown', 'click', 'keydown'] as const

/**
 * Lets only the top page take input. A page gets the focus when it opens. When it is uncovered, the focus returns to
 * the element that had it before.
 */
export function manageFocus(stack: Stack, entry: Entry, element: HTMLElement) {
  let lastFocused: HTMLElement | undefined
  let wasFocusVisible = false
  let wasCovered = false
  const blockInput = (event: Event) => {
    if (!wasCovered) return
    event.stopPropagation()
    event.preventDefault()
  }
  for (const input of INPUT_EVENTS) element.addEventListener(input, blockInput, true)
  // When the focus moves into a page, screen readers announce the names of all pages that contain it. In a nested
  // application, only the innermost page keeps its name, so that only that one is announced. Dialogs have names of
  // their own.
  const nameInnermost = ({ target }: Event) =>
    (target as Element).closest('.page, .overlay') === element
      ? setPageName(element)
      : removePageName(element)
  if (!entry.route.overlay) element.addEventListener('focusin', nameInnermost)
  return effect(() => {
    const openEntries = stack.openEntries.value
    const covered = openEntries.at(-1) !== entry
    if (entry.closing.value) return
    const active = document.activeElement as HTMLElement
    if (covered && !wasCovered) {
      lastFocused = element.contains(active) ? active : undefined
      wasFocusVisible = active.matches(':focus-visible')
    }
    wasCovered = covered
    if (covered) removePageName(element)
    // A page below another page is soon hidden, and until then `blockInput` blocks its input. `inert` would restyle the
    // whole page twice, so set it only on dialogs and on pages below them.
    const onlyOverlays = openEntries
      .slice(openEntries.indexOf(entry) + 1)
      .every((other) => other.route.overlay)
    element.inert = covered && (onlyOverlays || Boolean(entry.route.overlay))
    if (covered || element.contains(active)) return
    // On app start, nothing else has the focus, and focusing the page would force a layout before the first frame.
    if (active === document.body && !stack.parent && stack.entries.peek().length === 1) return
    // Don't focus a text field, which would open the on-screen keyboard.
    const target = lastFocused?.isConnected && !isTextField(lastFocused) ? lastFocused : element
    // Without `focusVisible`, a tapped button would get a focus ring after the user has typed on the page above.
    target.focus({ preventScroll: true, focusVisible: wasFocusVisible })
  })
}

/** The page, dialog or sheet that takes the user's input. */
export const topPage = () =>
  [
    ...document.querySelectorAll(
      ':is(.page, .overlay):not([inert], [inert] *, [data-closing], [data-closing] *)',
    ),
  ].at(-1)

export const isTextField = (target: EventTarget | null) =>
  target instanceof HTMLElement &&
  target.matches('textarea, input:not([type=checkbox], [type=radio], [type=range])')
