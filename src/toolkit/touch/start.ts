import { effect } from '@preact/signals'
import { platform } from '@/toolkit/device/platform'
import { isSideways } from '@/toolkit/device/screen'
import { startDoubleTapGuard } from './doubleTapGuard'
import { startScrollPrevention } from './finger'
import { startInk } from './ink'

/** Starts the touch, mouse and keyboard handling of the whole app. Called once, when the app starts. */
export function startTouch() {
  startDoubleTapGuard()
  startScrollPrevention()
  startInk()
  if (platform() === 'ios') keepFieldsFromZooming()
  // Safari applies `:active` styles only if there is a touch listener.
  document.addEventListener('touchstart', () => {}, { passive: true })
  document.addEventListener('scroll', undoSidewaysScroll, { capture: true, passive: true })
  effect(() => {
    // Needed only in landscape, where the camera is at the side and touches next to it have to be forwarded.
    if (isSideways() && matchMedia('(any-pointer: coarse)').matches)
      import('./touchForwarding').then((file) => file.startTouchForwarding())
  })
  // Load these only if there is a mouse: most phones never need them.
  if (matchMedia('(any-pointer: fine)').matches) {
    import('./mouse').then((file) => file.startMouseScroll())
    import('./scrollKeys').then((file) => file.startScrollKeys())
  }
}

/**
 * Keeps iPhones from zooming in when a text field with a small font is focused: they wouldn't zoom out again. Pinch
 * zoom is off, too (by `touch-action`): on a zoomed page, browsers use every swipe to pan, and carousels wouldn't move.
 */
function keepFieldsFromZooming() {
  const viewport = document.querySelector<HTMLMetaElement>('meta[name=viewport]')
  if (viewport) viewport.content += ', maximum-scale=1'
}

/**
 * Undoes sideways scrolling of vertical lists before it becomes visible. Browsers scroll a list sideways to reveal a
 * focused field that is still sliding in.
 */
function undoSidewaysScroll({ target }: Event) {
  if (target instanceof Element && target.scrollLeft && target.matches('.scroll-y')) target.scrollLeft = 0
}
