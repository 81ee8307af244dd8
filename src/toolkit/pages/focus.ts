import { effect } from '@preact/signals'
import { dropName, takeName } from './pageName'
import type { Entry, Stack } from './stack'

const INPUTS = ['pointerdown', 'click', 'keydown'] as const

/** Only the top page takes input. It gets the focus when it appears, and again where it was once it is uncovered. */
export function keepFocus(stack: Stack, entry: Entry, frame: HTMLElement) {
  let focused: HTMLElement | undefined
  let marked = false
  let wasCovered = false
  const swallow = (event: Event) => {
    if (!wasCovered) return
    event.stopPropagation()
    event.preventDefault()
  }
  for (const input of INPUTS) frame.addEventListener(input, swallow, true)
  // As the focus comes in, the names of all that lies around it are read: only the innermost page keeps one. A dialog
  // has one of its own.
  const nameInnermost = ({ target }: Event) =>
    (target as Element).closest('.page, .overlay') === frame ? takeName(frame) : dropName(frame)
  if (!entry.route.overlay) frame.addEventListener('focusin', nameInnermost)
  return effect(() => {
    const live = stack.live.value
    const covered = live.at(-1) !== entry
    if (entry.leaving.value) return
    const active = document.activeElement as HTMLElement
    if (covered && !wasCovered) {
      focused = frame.contains(active) ? active : undefined
      marked = active.matches(':focus-visible')
    }
    wasCovered = covered
    if (covered) dropName(frame)
    // Under another page a page is soon hidden, and deaf until then. To make it inert would restyle all of it, twice.
    const onlyOverlays = live.slice(live.indexOf(entry) + 1).every((other) => other.route.overlay)
    frame.inert = covered && (onlyOverlays || Boolean(entry.route.overlay))
    if (covered || frame.contains(active)) return
    // As the app starts, nobody else has the focus; to take it would lay out the page before its first frame is due.
    if (active === document.body && !stack.holder && stack.entries.peek().length === 1) return
    // Not to a field: the phone's keyboard would come up with it.
    const target = focused?.isConnected && !isTextField(focused) ? focused : frame
    // Left to itself, the browser would mark a button that was tapped once something has been typed above it.
    target.focus({ preventScroll: true, focusVisible: marked })
  })
}

/** The page, dialog or sheet that takes the user's input. */
export const pageInFront = () =>
  [
    ...document.querySelectorAll(
      ':is(.page, .overlay):not([inert], [inert] *, [data-leaving], [data-leaving] *)',
    ),
  ].at(-1)

export const isTextField = (target: EventTarget | null) =>
  target instanceof HTMLElement &&
  target.matches('textarea, input:not([type=checkbox], [type=radio], [type=range])')
