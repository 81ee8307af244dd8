/** ms that a finger has to rest before it counts as a press. Until then it may be about to scroll. */
const PRESS_DELAY = 100
/** px that a finger may move during a tap or press. If it moves further, it is scrolling or dragging. */
const MAX_PRESS_MOVE = 12

/**
 * Shows a ripple from the touched point when an element with the class `ink` is tapped or pressed. A finger that
 * scrolls or drags shows none. One listener serves all elements.
 */
export function startInk() {
  addEventListener('pointerdown', (down) => {
    const surface = (down.target as Element).closest<HTMLElement>('.ink')
    if (!surface || surface.matches(':disabled, [aria-disabled=true]')) return
    let ripple: HTMLElement | undefined
    const showRipple = () => {
      ripple ??= addRipple(surface, down)
    }
    const timer = setTimeout(showRipple, down.pointerType === 'mouse' ? 0 : PRESS_DELAY)

    const end = (event: Event) => {
      clearTimeout(timer)
      for (const name of END_EVENTS) removeEventListener(name, end)
      removeEventListener('pointermove', onMove)
      // Wait for the next frame: drawing the ripple at once would delay whatever the tap opens.
      requestAnimationFrame(() => {
        if (event.type === 'pointerup') showRipple()
        if (ripple) fadeOut(ripple)
      })
    }
    const onMove = (event: PointerEvent) => {
      if (Math.hypot(event.clientX - down.clientX, event.clientY - down.clientY) > MAX_PRESS_MOVE) end(event)
    }
    for (const name of END_EVENTS) addEventListener(name, end)
    addEventListener('pointermove', onMove)
  })
}

const END_EVENTS = ['pointerup', 'pointercancel'] as const

function addRipple(surface: HTMLElement, { clientX, clientY }: PointerEvent) {
  const box = surface.getBoundingClientRect()
  const x = clientX - box.left
  const y = clientY - box.top
  const radius = Math.hypot(Math.max(x, box.width - x), Math.max(y, box.height - y))
  const ripple = document.createElement('span')
  ripple.className = 'ripple'
  Object.assign(ripple.style, {
    left: `${x}px`,
    top: `${y}px`,
    width: `${radius * 2}px`,
    height: `${radius * 2}px`,
  })
  surface.append(ripple)
  return ripple
}

/** Fades out after a delay, so that the ripple is visible even if a quick tap ends before it has spread. */
function fadeOut(ripple: HTMLElement) {
  ripple.animate({ opacity: 0 }, { delay: 100, duration: 250, fill: 'forwards' }).onfinish = () =>
    ripple.remove()
}
