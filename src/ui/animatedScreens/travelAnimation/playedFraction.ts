/** Returns how much of a clip has been played, 0 to 1. The value increases only once per second. */
export function playedFraction(position: number, duration: number) {
  if (!duration) return 0
  const seconds = Math.floor(duration)
  return seconds ? Math.min(1, Math.floor(position) / seconds) : 1
}
