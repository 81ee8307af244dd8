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
  // Screen readers announce the names of all pages around the focused element. While the focus is in a nested
  // application, the outer page has no name, so that only the inner page is announced. Dialogs are left out here: they
  // get their name from `aria-label`.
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
    // Setting or removing `inert` is slow, as the browser then recalculates the styles of the whole page. So set it
    // only on covered dialogs, and on a page that is visible below a dialog. A page that another page covers doesn't
    // need it: `blockInput` blocks its input until the page is hidden.
    const onlyOverlays = openEntries
      .slice(openEntries.indexOf(entry) + 1)
      .every((other) => other.route.overlay)
    element.inert = covered && (onlyOverlays || Boolean(entry.route.overlay))
    if (covered || element.contains(active)) return
    // On app start, nothing else has the focus, and focusing the page would force a layout before the first frame.
    if (active === document.body && !stack.parent && stack.entries.peek().length === 1) return
    // Don't focus a text field, which would open the on-screen keyboard.
    const target = lastFocused?.isConnected && !isTextField(lastFocused) ? lastFocused : element
    // If the user has typed on the page above, browsers show a focus ring on `target` by default. Show it only if there
    // was one when this page was covered.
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
