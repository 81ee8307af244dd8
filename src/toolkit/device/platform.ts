/** Whose habits the controls follow. */
export const platform = () =>
  /iPhone|iPad|iPod/.test(navigator.userAgent) || isDisguisedTablet() ? 'ios' : 'other'

/** An iPad calls itself a Macintosh, but no Macintosh can be touched. */
const isDisguisedTablet = () => /Macintosh/.test(navigator.userAgent) && navigator.maxTouchPoints > 1

/** Keeps the screen upright where the browser allows it, until the returned function is called. */
export function lockUpright() {
  const orientation = screen.orientation as ScreenOrientation & { lock?: (to: string) => Promise<void> }
  orientation?.lock?.('portrait').catch(() => {})
  return () => orientation?.unlock?.()
}

/** Fails where the browser has no clipboard for the page, or the user refuses it. */
export const copyText = async (text: string) => navigator.clipboard.writeText(text)
