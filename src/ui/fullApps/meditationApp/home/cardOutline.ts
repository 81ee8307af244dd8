import { type ReadonlySignal, useComputed } from '@preact/signals'
import { screenSize } from '@/toolkit/device/screen'
import { mix } from '@/toolkit/motion/curves'

/**
 * Returns a card's `clip-path`. The upper edge of a closed card slopes down to the right, so that a corner of the card
 * behind is visible. On the first card of a group and on an open card, the upper edge is horizontal. The lower edge of
 * an open card slopes up to the right.
 */
function cardOutline(isFirst: boolean, opened: number) {
  const { width, height } = screenSize.value
  const x = (fraction: number) => (fraction * width).toFixed(1)
  const y = (fraction: number) => ((fraction * height) / 2).toFixed(1)
  const slant = isFirst ? 0 : 1 - opened
  const lowerRight = mix(1, 0.8, opened)
  const path = [
    `M0 ${y(0.5)}V${y(0.75)}Q0 ${y(1)} ${x(0.2)} ${y(1)}`,
    `L${x(lowerRight)} ${y(lowerRight)}Q${x(1)} ${y(mix(0.5, 0.725, opened))} ${x(1)} ${y(0.5)}`,
    `Q${x(1)} ${y(0.275 * slant)} ${x(1 - 0.2 * slant)} ${y(0.2 * slant)}`,
    `L${x(0.2)} 0Q0 0 0 ${y(0.25 * slant)}Z`,
  ]
  return `clip-path:path("${path.join('')}")`
}

/** Returns the outlines of the cards, which change their shape while a card opens. */
export const useCardOutlines = (opened: ReadonlySignal<number>) => ({
  firstOfGroup: useComputed(() => cardOutline(true, opened.value)),
  other: useComputed(() => cardOutline(false, opened.value)),
})
