/** ms that a finger rests before it counts as pressing: until then it may be about to scroll. */
const PRESS = 100
/** px that it may tremble. */
const TREMBLE = 12

/**
 * Lets everything with the class `ink` answer a tap, or a finger that rests on it, with a ripple from the touched point.
 * A finger that scrolls or drags colours nothing. One listener serves all.
 */
export function startInk() {
  addEventListener('pointerdown', (down) => {
    const surface = (down.target as Element).closest<HTMLElement>('.ink')
    if (!surface || surface.matches(':disabled, [aria-disabled=true]')) return
    let ripple: HTMLElement | undefined
    const press = () => {
      ripple ??= spread(surface, down)
    }
    const timer = setTimeout(press, down.pointerType === 'mouse' ? 0 : PRESS)

    const end = (event: Event) => {
      clearTimeout(timer)
      for (const name of ENDS) removeEventListener(name, end)
      removeEventListener('pointermove', stray)
      // What the tap opens comes first: drawn at once, the ripple would hold it up.
      requestAnimationFrame(() => {
        if (event.type === 'pointerup') press()
        if (ripple) fade(ripple)
      })
    }
    const stray = (event: PointerEvent) => {
      if (Math.hypot(event.clientX - down.clientX, event.clientY - down.clientY) > TREMBLE) end(event)
    }
    for (const name of ENDS) addEventListener(name, end)
    addEventListener('pointermove', stray)
  })
}

const ENDS = ['pointerup', 'pointercancel'] as const

function spread(surface: HTMLElement, { clientX, clientY }: PointerEvent) {
  const box = surface.getBoundingClientRect()
  const x = clientX - box.left
  const y = clientY - box.top
  const reach = Math.hypot(Math.max(x, box.width - x), Math.max(y, box.height - y))
  const ripple = document.createElement('span')
  ripple.className = 'ripple'
  Object.assign(ripple.style, {
    left: `${x}px`,
    top: `${y}px`,
    width: `${reach * 2}px`,
    height: `${reach * 2}px`,
  })
  surface.append(ripple)
  return ripple
}

/** A quick tap is over before the ripple has spread; it is seen all the same. */
function fade(ripple: HTMLElement) {
  ripple.animate({ opacity: 0 }, { delay: 100, duration: 250, fill: 'forwards' }).onfinish = () =>
    ripple.remove()
}
