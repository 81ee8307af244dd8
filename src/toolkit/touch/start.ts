import { effect } from '@preact/signals'
import { platform } from '@/toolkit/device/platform'
import { isFlat } from '@/toolkit/device/screen'
import { startDoubleTapGuard } from './doubleTapGuard'
import { startHolding } from './finger'
import { startInk } from './ink'

/** What no page can do alone; once, as the app starts. */
export function startTouch() {
  startDoubleTapGuard()
  startHolding()
  startInk()
  if (platform() === 'ios') keepFieldsFromZooming()
  // Without anybody who listens for touches, Safari shows no button pressed.
  document.addEventListener('touchstart', () => {}, { passive: true })
  document.addEventListener('scroll', undoSideways, { capture: true, passive: true })
  effect(() => {
    // Only a phone held sideways has its camera at a side.
    if (isFlat() && matchMedia('(any-pointer: coarse)').matches)
      import('./sides').then((file) => file.startSides())
  })
  // Most phones never need them.
  if (matchMedia('(any-pointer: fine)').matches) {
    import('./mouse').then((file) => file.startMouseScroll())
    import('./scrollKeys').then((file) => file.startScrollKeys())
  }
}

/**
 * An iPhone zooms in on a field with small letters, and stays so. Two fingers don't enlarge a page either (`touch-action`
 * leaves that out): browsers keep every swipe on an enlarged page for themselves, and no slide could be turned.
 */
function keepFieldsFromZooming() {
  const viewport = document.querySelector<HTMLMetaElement>('meta[name=viewport]')
  if (viewport) viewport.content += ', maximum-scale=1'
}

/**
 * A browser scrolls to a field that gets the focus, also sideways while that field still slides in. A list that goes only
 * up and down is put back before anybody sees it.
 */
function undoSideways({ target }: Event) {
  if (target instanceof Element && target.scrollLeft && target.matches('.scroll-y')) target.scrollLeft = 0
}
