import { startDoubleTapGuard } from './doubleTap'
import { startHolding } from './finger'
import { startInk } from './ink'

/** What a page's listeners can't do alone; once, as the app starts. */
export function startTouch() {
  startDoubleTapGuard()
  startHolding()
  startInk()
  // Most phones never need it.
  if (matchMedia('(any-pointer: fine)').matches) import('./mouse').then((file) => file.startMouseScroll())
}
