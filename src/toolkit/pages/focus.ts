import { effect } from '@preact/signals'
import type { Entry, Stack } from './stack'

/** Only the top page takes input. It gets the focus when it appears, and again where it was once it is uncovered. */
export function keepFocus(stack: Stack, entry: Entry, frame: HTMLElement) {
  let focused: HTMLElement | undefined
  let marked = false
  return effect(() => {
    const covered = stack.live.value.at(-1) !== entry
    if (entry.leaving.value) return
    const active = document.activeElement as HTMLElement
    if (covered && !frame.inert) {
      focused = frame.contains(active) ? active : undefined
      marked = active.matches(':focus-visible')
    }
    frame.inert = covered
    if (covered || frame.contains(active)) return
    // Not to a field: the phone's keyboard would come up with it.
    const target = focused?.isConnected && !isTextField(focused) ? focused : frame
    // Left to itself, the browser would mark a button that was tapped once something has been typed above it.
    target.focus({ preventScroll: true, focusVisible: marked })
  })
}

export const isTextField = (target: EventTarget | null) =>
  target instanceof HTMLElement &&
  target.matches('textarea, input:not([type=checkbox], [type=radio], [type=range])')
