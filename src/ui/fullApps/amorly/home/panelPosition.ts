/**
 * Returns the `top` (px) and the `scale` of the panel with a person's details. `offset` is the page's scroll position
 * in px, which is negative while the page is pulled down.
 */
export function panelPosition(offset: number, screenHeight: number) {
  const atRest = 0.4 * screenHeight - 2
  // While `top` goes from 96 to 48 px, the panel shrinks to nothing, to make way for the bar at the top.
  const remaining = atRest - 48 - offset
  return { top: atRest - offset, scale: Math.min(1, Math.max(0, remaining / 48)) }
}
