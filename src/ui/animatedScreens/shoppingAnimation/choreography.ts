import { easeInOut, mix, part } from '@/toolkit/motion/curves'

/**
 * Returns the style of a `DetailsBox`: it grows, rises above its final position, and drops by half its height. `from`
 * is how far below that position it starts, as a fraction of its height.
 */
export const detailsBox = (p: number, from: number) => {
  const rise = mix(from, -0.5, part(p, 0.4, 0.7, easeInOut))
  const drop = mix(-0.5, 0, part(p, 0.7, 1, easeInOut))
  return `transform:translateY(${(100 * (rise + drop)).toFixed(2)}%) scale(${part(p, 0, 0.5, easeInOut)})`
}

/**
 * Returns the style at progress `p`: the name and the brand slide in from the side, the button pops up and jumps, and
 * the paragraph fades in last.
 */
export const productDetails = (p: number) => {
  const up = mix(0.25, -0.25, part(p, 0.6, 0.8, easeInOut))
  const down = mix(-0.25, 0.25, part(p, 0.8, 1, easeInOut))
  const paragraph = part(p, 0.5, 1, easeInOut)
  return `
    --name: ${easeInOut(p) - 1}; --brand: ${part(p, 0.2, 1, easeInOut) - 1};
    --buy: ${part(p, 0.4, 0.6, easeInOut)}; --jump: ${100 * (up + down)}%;
    --paragraph: ${paragraph}; --below: ${25 * (1 - paragraph)}%;`
}

/** The bag button appears first, then the favourite button. `--bag` is also the opacity of the buttons at the top. */
export const buttons = (p: number) => `--bag:${easeInOut(p)};--favorite:${part(p, 0.4, 1, easeInOut)}`
