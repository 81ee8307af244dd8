/** The platform whose conventions the controls follow. */
export const platform = () =>
  /iPhone|iPad|iPod/.test(navigator.userAgent) || isIpadWithMacAgent() ? 'ios' : 'other'

/** Newer iPads have the user agent of a Mac, but no Mac has a touchscreen. */
const isIpadWithMacAgent = () => /Macintosh/.test(navigator.userAgent) && navigator.maxTouchPoints > 1

/** Locks the screen to portrait, if the browser allows it, until the returned function is called. */
export function lockPortrait() {
  const orientation = screen.orientation as ScreenOrientation & { lock?: (to: string) => Promise<void> }
  orientation?.lock?.('portrait').catch(() => {})
  return () => orientation?.unlock?.()
}

/** Copies a text to the clipboard. Rejects if the clipboard is unavailable, or if the user denies access to it. */
export const copyText = async (text: string) => navigator.clipboard.writeText(text)
