import { eachFrame } from '@/toolkit/motion/frames'
import { isTextField } from './focus'

/** Space in px that the ring needs around an element. If the element fills the screen, the ring is drawn inside it. */
const RING_SPACE = 6
/** Elements that are focused by code, not by the user: pages, dialogs, and lists while a key scrolls them. */
const WITHOUT_RING = '.page, .overlay, [role=dialog], .scroll-y[tabindex="-1"]'

/**
 * Draws a ring around the element that has keyboard focus. The ring has two tones, to be visible on every colour, and
 * is above everything else, so that no parent clips it. An element hidden behind a bar is scrolled into view first.
 */
export function startFocusRing() {
  const ring = document.createElement('div')
  ring.className = 'focus-ring'
  ring.hidden = true
  document.body.append(ring)
  let stopFollowing = () => {}

  const hideRing = () => {
    stopFollowing()
    ring.hidden = true
  }
  addEventListener('focusout', hideRing)
  addEventListener('focusin', ({ target }) => {
    const focused = target as HTMLElement
    hideRing()
    if (!focused.matches(`:focus-visible:not(${WITHOUT_RING})`) || isTextField(focused)) return
    if (isCovered(focused)) focused.scrollIntoView({ block: 'center', inline: 'nearest' })
    ring.style.borderRadius = getComputedStyle(focused).borderRadius
    ring.hidden = false
    stopFollowing = eachFrame(() => {
      // Firefox fires no event when the focused element is removed from the page.
      if (!focused.isConnected) return hideRing()
      const box = focused.getBoundingClientRect()
      const left = Math.max(RING_SPACE, box.left)
      const top = Math.max(RING_SPACE, box.top)
      Object.assign(ring.style, {
        translate: `${left}px ${top}px`,
        width: `${Math.min(innerWidth - RING_SPACE, box.right) - left}px`,
        height: `${Math.min(innerHeight - RING_SPACE, box.bottom) - top}px`,
      })
    })
  })
}

function isCovered(element: HTMLElement) {
  const { left, top, width, height } = element.getBoundingClientRect()
  const topmost = document.elementFromPoint(left + width / 2, top + height / 2)
  return !element.contains(topmost)
}
