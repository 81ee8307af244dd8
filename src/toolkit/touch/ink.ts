/** Lets everything with the class `ink` answer a touch with a ripple from the touched point. One listener serves all. */
export function startInk() {
  addEventListener('pointerdown', (event) => {
    const surface = (event.target as Element).closest<HTMLElement>('.ink')
    if (!surface || surface.matches(':disabled, [aria-disabled=true]')) return
    const box = surface.getBoundingClientRect()
    const x = event.clientX - box.left
    const y = event.clientY - box.top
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
    const fade = () => {
      for (const end of ENDS) removeEventListener(end, fade)
      removeEventListener('pointermove', stray)
      ripple.addEventListener('transitionend', () => ripple.remove())
      setTimeout(() => ripple.remove(), 600)
      ripple.classList.add('fades')
    }
    // A finger that drags presses nothing.
    const stray = ({ clientX, clientY }: PointerEvent) => {
      if (Math.hypot(clientX - event.clientX, clientY - event.clientY) > 12) fade()
    }
    for (const end of ENDS) addEventListener(end, fade)
    addEventListener('pointermove', stray)
  })
}

const ENDS = ['pointerup', 'pointercancel', 'dragend'] as const
