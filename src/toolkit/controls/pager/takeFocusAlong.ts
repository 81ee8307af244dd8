import { stopsIn } from '@/toolkit/controls/nextStop'
import { isTextField } from '@/toolkit/pages/focus'

/**
 * Takes the focus from a page that has gone out of sight, where it would still be read, to what stands at the same place
 * on the new one: Enter goes on from slide to slide. A field lets it go, and the phone's keyboard with it.
 */
export function takeFocusAlong(from: Element, to: Element) {
  const focused = document.activeElement as HTMLElement
  if (!from.contains(focused)) return
  const twin = stopsIn(to)[stopsIn(from).indexOf(focused)]
  if (!twin || isTextField(focused) || isTextField(twin)) return focused.blur()
  twin.focus({ preventScroll: true, focusVisible: focused.matches(':focus-visible') })
}
