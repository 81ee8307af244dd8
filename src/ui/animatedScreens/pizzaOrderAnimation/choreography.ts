import { type Curve, easeInOut, mix, part, springAt } from '@/toolkit/motion/curves'
import type { ScreenLayout, SizeLayout } from './sizes'

const springOptions = { damping: 12 }

/** A curve that overshoots its end value and then settles there. */
export const spring: Curve = (t) => springAt(t, springOptions) + t * (1 - springAt(1, springOptions))

/** The parts of the details page, in the order in which they appear. */
const pageParts = ['buttons', 'leaf', 'price', 'sizes', 'toppings', 'order'] as const
export type PagePart = (typeof pageParts)[number]

export const partProgress = (p: number, name: PagePart) => {
  const index = pageParts.indexOf(name)
  return part(p, index * 0.15, (index + 1) * 0.15, easeInOut)
}

/** Returns the style of a part that fades in. `aside` is how far it slides meanwhile, in % of its width. */
export function partStyle(p: number, name: PagePart, aside = 0) {
  const shown = partProgress(p, name)
  return shown === 1
    ? ''
    : `opacity:${shown};transform:translateX(calc(var(--forward) * ${aside * (1 - shown)}%))`
}

export function title(p: number) {
  const shown = easeInOut(p)
  return `opacity:${shown};transform:scale(${mix(0.25, 1, shown)})`
}

/** Returns the style of the wreath of leaves, which grows downwards from its top edge. `angle` is in degrees. */
export const leaf = (angle: number, { leafHeight, leafDy }: SizeLayout) =>
  `transform:translateY(calc(${leafDy}px + ${50 * (leafHeight - 0.4)}dvh)) rotate(${angle}deg) scale(${leafHeight / 0.4})`

export const panShadow = ({ panShadowDy, pizza }: SizeLayout) =>
  `transform:translateY(${panShadowDy}px) scale(${pizza})`

export const panRotation = (angle: number, { pan }: SizeLayout) =>
  `transform:rotate(${angle}deg) scale(${pan})`

/** Returns the style of a pizza that is `offset` pages from the pan. It rolls and grows as it moves onto the pan. */
export const pizzaOnPan = (offset: number, { pizza }: SizeLayout) =>
  `transform:rotate(calc(var(--forward) * ${120 * offset}deg)) scale(${mix(pizza, 0.5, Math.abs(offset))})`

/** Returns the style of a pizza that flies from the pan to the cart button while it shrinks to nothing. */
export function addToCartPizza(p: number, { pizzaHeight, pizzaDy }: ScreenLayout) {
  if (p === 0) return ''
  const progress = easeInOut(p)
  const up = `${9 + 50 * pizzaHeight}dvh + ${1 + pizzaDy}px`
  return `transform:translate(calc(var(--forward) * ${progress} * (var(--safe-width) / 2 - 35px)), calc(${-progress} * (${up}))) scale(${1 - p})`
}

/** Returns the style of a topping that is `offset` pages from the middle. The middle one is the largest and lowest. */
export function toppingInList(offset: number) {
  const distance = Math.abs(offset)
  return `transform:translateY(${-35 * distance}px) scale(${1.2 + 0.3 * Math.max(0, 1 - distance)})`
}

/** Returns the style that keeps the fallen toppings on the pizza when its size changes. */
export const toppingsOnPizza = ({ toppings, toppingsDx, toppingsDy }: SizeLayout) =>
  `transform:translate(${toppingsDx}px, ${-100 * toppingsDy}dvh) scale(${toppings})`

export const sizeMarker = ({ marker }: SizeLayout) =>
  `transform:translateX(calc(var(--forward) * ${marker} * var(--far)))`
