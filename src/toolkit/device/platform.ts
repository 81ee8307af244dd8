/** The platform whose conventions the controls follow. */
export const platform = () =>
  /iPhone|iPad|iPod/.test(navigator.userAgent) || isIpadWithMacAgent() ? 'ios' : 'other'

/** An iPad's user agent says "Macintosh", but no Mac has a touchscreen. */
const isIpadWithMacAgent = () => /Macintosh/.test(navigator.userAgent) && navigator.maxTouchPoints > 1

/** Locks the screen to portrait, if the browser allows it, until the returned function is called. */
export function lockPortrait() {
  const orientation = screen.orientation as ScreenOrientation & { lock?: (to: string) => Promise<void> }
  orientation?.lock?.('portrait').catch(() => {})
  return () => orientation?.unlock?.()
}

/** Copies a text to the clipboard. Rejects if the browser gives the page no clipboard, or if the user refuses. */
export const copyText = async (text: string) => navigator.clipboard.writeText(text)
