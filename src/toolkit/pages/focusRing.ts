import { eachFrame } from '@/toolkit/motion/frames'
import { isTextField } from './focus'

/** Space in px that the ring needs around an element. If the element fills the screen, the ring is drawn inside it. */
const RING = 6
/** Elements without a ring: whole pages and dialogs, and lists that have the focus only while a key scrolls them. */
const UNMARKED = '.page, .overlay, [role=dialog], .scroll-y[tabindex="-1"]'

/**
 * Draws a ring around the element that has keyboard focus. The ring has two tones, to be visible on every colour, and
 * is above everything else, so that no parent clips it. An element hidden behind a bar is scrolled into view first.
 */
export function startFocusRing() {
  const ring = document.createElement('div')
  ring.className = 'focus-ring'
  ring.hidden = true
  document.body.append(ring)
  let unfollow = () => {}

  const leave = () => {
    unfollow()
    ring.hidden = true
  }
  addEventListener('focusout', leave)
  addEventListener('focusin', ({ target }) => {
    const marked = target as HTMLElement
    leave()
    if (!marked.matches(`:focus-visible:not(${UNMARKED})`) || isTextField(marked)) return
    if (isCovered(marked)) marked.scrollIntoView({ block: 'center', inline: 'nearest' })
    ring.style.borderRadius = getComputedStyle(marked).borderRadius
    ring.hidden = false
    unfollow = eachFrame(() => {
      // Firefox fires no event when the focused element is removed from the page.
      if (!marked.isConnected) return leave()
      const box = marked.getBoundingClientRect()
      const left = Math.max(RING, box.left)
      const top = Math.max(RING, box.top)
      Object.assign(ring.style, {
        translate: `${left}px ${top}px`,
        width: `${Math.min(innerWidth - RING, box.right) - left}px`,
        height: `${Math.min(innerHeight - RING, box.bottom) - top}px`,
      })
    })
  })
}

function isCovered(element: HTMLElement) {
  const { left, top, width, height } = element.getBoundingClientRect()
  const seen = document.elementFromPoint(left + width / 2, top + height / 2)
  return !element.contains(seen)
}
