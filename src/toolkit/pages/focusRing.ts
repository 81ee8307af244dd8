import { eachFrame } from '@/toolkit/motion/frames'
import { isTextField } from './focus'

/** px around the marked element that the ring needs; what fills the screen wears it inside. */
const RING = 6
/** What has the focus as a whole, or, as a list, for as long as a key scrolls it. */
const UNMARKED = '.page, .overlay, [role=dialog], .scroll-y[tabindex="-1"]'

/**
 * Marks what the keyboard has reached, on every colour: one ring in two tones above everything, so that no box cuts it
 * off. What lies behind a bar is moved into view first.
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
      // Firefox doesn't tell when what had the focus has gone from the page.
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
