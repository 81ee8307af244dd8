import { type Curve, easeInOut, mix, part, springAt } from '@/toolkit/motion/curves'
import type { Fit, SizeLook } from './sizes'

const softly = { damping: 12 }

/** A curve that overshoots its end value and then settles there. */
export const spring: Curve = (t) => springAt(t, softly) + t * (1 - springAt(1, softly))

/** The parts of the details page, in the order in which they appear. */
const entrances = ['buttons', 'leaf', 'price', 'sizes', 'toppings', 'order'] as const
export type Entrance = (typeof entrances)[number]

export const entered = (p: number, what: Entrance) => {
  const turn = entrances.indexOf(what)
  return part(p, turn * 0.15, (turn + 1) * 0.15, easeInOut)
}

/** Returns the style of a part that fades in. `aside` is how far it slides meanwhile, in % of its width. */
export function entrance(p: number, what: Entrance, aside = 0) {
  const shown = entered(p, what)
  return shown === 1
    ? ''
    : `opacity:${shown};transform:translateX(calc(var(--forward) * ${aside * (1 - shown)}%))`
}

export function title(p: number) {
  const shown = easeInOut(p)
  return `opacity:${shown};transform:scale(${mix(0.25, 1, shown)})`
}

/** Returns the style of the wreath of leaves, which grows downwards from its top edge. `turn` is in degrees. */
export const leaf = (turn: number, { leafHeight, leafDy }: SizeLook) =>
  `transform:translateY(calc(${leafDy}px + ${50 * (leafHeight - 0.4)}dvh)) rotate(${turn}deg) scale(${leafHeight / 0.4})`

export const panShadow = ({ panShadowDy, pizza }: SizeLook) =>
  `transform:translateY(${panShadowDy}px) scale(${pizza})`

export const panTurn = (turn: number, { pan }: SizeLook) => `transform:rotate(${turn}deg) scale(${pan})`

/** Returns the style of a pizza that is `away` pages from the pan. It rolls and grows as it moves onto the pan. */
export const pizzaOnPan = (away: number, { pizza }: SizeLook) =>
  `transform:rotate(calc(var(--forward) * ${120 * away}deg)) scale(${mix(pizza, 0.5, Math.abs(away))})`

/** Returns the style of a pizza that flies from the pan to the cart button while it shrinks to nothing. */
export function addToCartPizza(p: number, { pizzaHeight, pizzaDy }: Fit) {
  if (p === 0) return ''
  const way = easeInOut(p)
  const up = `${9 + 50 * pizzaHeight}dvh + ${1 + pizzaDy}px`
  return `transform:translate(calc(var(--forward) * ${way} * (var(--safe-width) / 2 - 35px)), calc(${-way} * (${up}))) scale(${1 - p})`
}

/** Returns the style of a topping that is `away` pages from the middle. The middle one is the largest and lowest. */
export function toppingInList(away: number) {
  const far = Math.abs(away)
  return `transform:translateY(${-35 * far}px) scale(${1.2 + 0.3 * Math.max(0, 1 - far)})`
}

/** Returns the style that keeps the fallen toppings on the pizza when its size changes. */
export const toppingsOnPizza = ({ toppings, toppingsDx, toppingsDy }: SizeLook) =>
  `transform:translate(${toppingsDx}px, ${-100 * toppingsDy}dvh) scale(${toppings})`

export const sizeMarker = ({ marker }: SizeLook) =>
  `transform:translateX(calc(var(--forward) * ${marker} * var(--far)))`
