/** Where the panel over a picture stands once the page has been scrolled, or pulled, by `offset`; all in px. */
export function panelPlace(offset: number, screenHeight: number) {
  const atRest = 0.4 * screenHeight - 2
  // Right below the top it gives way to the picture's bar.
  const left = atRest - 48 - offset
  return { top: atRest - offset, scale: Math.min(1, Math.max(0, left / 48)) }
}
