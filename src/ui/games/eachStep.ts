import { eachFrame } from '@/toolkit/motion/frames'

/** In ms. If a frame takes longer, the excess time is dropped: the game slows down instead of jumping ahead. */
const MAX_FRAME_MS = 100

/**
 * Runs a game: calls `step` every `stepMs`, at the same pace on slow and fast screens, until the returned function is
 * called. Pauses while the app is hidden. `onFrame` is called after the steps of each frame, with the fraction of the
 * next step that has already passed (0 to 1), so that moving objects can be drawn between two steps.
 */
export function eachStep(stepMs: number, step: () => void, onFrame?: (stepProgress: number) => void) {
  let last: number | undefined
  let due = 0
  let ended = false
  const end = eachFrame((now) => {
    if (document.hidden) {
      last = undefined
      return
    }
    due += Math.min(now - (last ?? now), MAX_FRAME_MS)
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
