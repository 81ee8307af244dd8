import { eachFrame } from '@/toolkit/motion/frames'

/** ms; what a frame took beyond this is lost to the game, which then slows down instead of leaping ahead. */
const LONGEST_FRAME = 100

/**
 * Plays a game in equal steps of `stepMs`, on slow and fast screens alike, until the returned function is called. It
 * pauses while the app is hidden. `onFrame` follows the steps of each frame and hears how far the next one has come,
 * 0 to 1, so that what moves can be drawn on its way between two steps.
 */
export function eachStep(stepMs: number, step: () => void, onFrame?: (nextStep: number) => void) {
  let last: number | undefined
  let due = 0
  let ended = false
  const end = eachFrame((now) => {
    if (document.hidden) {
      last = undefined
      return
    }
    due += Math.min(now - (last ?? now), LONGEST_FRAME)
    last = now
    while (due >= stepMs && !ended) {
      due -= stepMs
      step()
    }
    if (!ended) onFrame?.(due / stepMs)
  })
  return () => {
    ended = true
    end()
  }
}
