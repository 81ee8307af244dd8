import type { AnimationControls } from '@/toolkit/motion/animation'
import { ease, easeIn, mix, part } from '@/toolkit/motion/curves'

export const SIGN_IN_MS = 300
/** Returns the style of the log-in button: its label shrinks, blue spreads from the middle, then a check mark grows. */
export const signIn = (p: number) => `
  --label: ${1 - part(p, 0, 0.3)};
  --fill: ${500 * p}px;
  --corner: ${mix(25, 10, p)}px;
  --check: ${part(p, 0.7, 1)};`

export const SIGN_UP_MS = 500
/**
 * Returns the style of the sign-up tab: it first slides down and away from the edge of the screen, then returns to the
 * edge while it grows to the size of the form.
 */
export function signUp(p: number) {
  const distance = 50 * part(p, 0, 0.5, easeIn) - 50 * part(p, 0, 0.99, easeIn)
  const top = mix(22, 45, part(p, 0, 0.75)) - 23 * part(p, 0.75, 1)
  const size = mix(1, 5, part(p, 0.5, 1, ease))
  return `
    transform: translate(calc(var(--forward) * ${-distance}vw), ${top}dvh);
    width: ${20 * size}%;
    height: calc(${10 * size}dvh + ${100 * part(p, 0.7, 1, ease)}px);`
}

/** Plays the animation forwards, or backwards if it has finished. In mid-animation, a tap always plays it forwards. */
export async function toggle(controller: AnimationControls) {
  if (controller.phase.peek() !== 'atEnd') return controller.forward()
  await controller.reverse()
  console.log('Animation reversed')
}
