export type Size = 'S' | 'M' | 'L'

/** How much more than M each size costs, in whole dollars. */
export const surcharges: Record<Size, number> = { S: -5, M: 0, L: 5 }

/**
 * The layout of the pizza and the pan on a screen that is at least `from` px high. `pizzaHeight` and `toppingsDy` are
 * fractions of the screen's height, `pizzaDy` and `toppingsDx` are in px, and the other values are scales.
 */
// biome-ignore format: one layout per line
const screenLayouts = [
  { from: 850, pizzaHeight: 0.3, pizzaDy: 9, pizza: 1.14, pan: 0.935, toppings: 0.945, toppingsDx: -2, toppingsDy: 0.065 },
  { from: 750, pizzaHeight: 0.325, pizzaDy: -2, pizza: 1.12, pan: 0.985, toppings: 0.955, toppingsDx: -1.5, toppingsDy: 0.055 },
  { from: 650, pizzaHeight: 0.35, pizzaDy: -8, pizza: 1.07, pan: 1.035, toppings: 1, toppingsDx: -1.5, toppingsDy: 0.04 },
  { from: 0, pizzaHeight: 0.375, pizzaDy: -14, pizza: 1.02, pan: 1.085, toppings: 0.9, toppingsDx: -0.5, toppingsDy: 0.03 },
] as const

export type ScreenLayout = (typeof screenLayouts)[number]
export const layoutForScreen = (screenHeight: number): ScreenLayout =>
  screenLayouts.find(({ from }) => screenHeight >= from) ?? screenLayouts[3]

/**
 * The values that change with the selected size. `pizza`, `pan` and `toppings` are scales; `marker` is the position of
 * the marker behind the selected size, from -1 to 1.
 */
export interface SizeLayout {
  marker: number
  pizza: number
  pan: number
  panShadowDy: number
  leafHeight: number
  leafDy: number
  toppings: number
  toppingsDx: number
  toppingsDy: number
}

export function layoutForSize(
  size: Size,
  { pizza, pan, toppings, toppingsDx, toppingsDy }: ScreenLayout,
): SizeLayout {
  const layouts: Record<Size, SizeLayout> = {
    S: {
      marker: -1,
      pizza: pizza - 0.1,
      pan: pan - 0.1,
      panShadowDy: 20,
      leafHeight: 0.375,
      leafDy: 5,
      toppings: toppings - 0.1,
      toppingsDx: toppingsDx + 1,
      toppingsDy: toppingsDy + 0.01,
    },
    M: {
      marker: 0,
      pizza,
      pan,
      panShadowDy: 15,
      leafHeight: 0.4,
      leafDy: -6,
      toppings,
      toppingsDx,
      toppingsDy,
    },
    L: {
      marker: 1,
      pizza: pizza + 0.1,
      pan: pan + 0.1,
      panShadowDy: 10,
      leafHeight: 0.425,
      leafDy: -10,
      toppings: toppings + 0.025,
      toppingsDx: toppingsDx + 1,
      toppingsDy: toppingsDy - 0.005,
    },
  }
  return layouts[size]
}
