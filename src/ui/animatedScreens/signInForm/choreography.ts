import type { Controller } from '@/toolkit/motion/controller'
import { ease, easeIn, mix, part } from '@/toolkit/motion/curves'

export const SIGN_IN_MS = 300
/** The label shrinks away while blue spreads from the middle, and a check mark grows in last. */
export const signIn = (p: number) => `
  --label: ${1 - part(p, 0, 0.3)};
  --fill: ${500 * p}px;
  --corner: ${mix(25, 10, p)}px;
  --check: ${part(p, 0.7, 1)};`

export const SIGN_UP_MS = 500
/** The tab slides in from the edge and down as it is; then it grows while it returns, up and over the whole width. */
export function signUp(p: number) {
  const away = 50 * part(p, 0, 0.5, easeIn) - 50 * part(p, 0, 0.99, easeIn)
  const top = mix(22, 45, part(p, 0, 0.75)) - 23 * part(p, 0.75, 1)
  const size = mix(1, 5, part(p, 0.5, 1, ease))
  return `
    transform: translate(calc(var(--forward) * ${-away}vw), ${top}dvh);
    width: ${20 * size}%;
    height: calc(${10 * size}dvh + ${100 * part(p, 0.7, 1, ease)}px);`
}

/** Runs back only from the very end; a tap on the way always leads forward. */
export async function toggle(controller: Controller) {
  if (controller.phase.peek() !== 'atEnd') return controller.forward()
  await controller.reverse()
  console.log('Animation reversed')
}
