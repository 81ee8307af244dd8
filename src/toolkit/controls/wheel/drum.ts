import { mix } from '@/toolkit/motion/curves'

/** Returns the style of an item that is `away` rows from the middle, positive below it. */
export type Turn = (away: number) => string

export const flat: Turn = (away) => `transform:translateY(${away * 100}%)`

/**
 * Items on a drum that curves away above and below, with a `radius` in rows. The item in the middle is scaled by
 * `magnified`, and the others move apart to make space for it.
 */
export const drum =
  ({ radius = 4, magnified = 1 } = {}): Turn =>
  (away) => {
    const angle = Math.min(Math.PI / 2, Math.max(-Math.PI / 2, away / radius))
    const near = Math.max(0, 1 - Math.abs(away))
    const aside = (Math.min(1, Math.max(-1, away)) * (magnified - 1)) / 2
    const down = radius * Math.sin(angle) + aside
    const opacity = mix(0.5, 1, near) * Math.cos(angle)
    return `transform:translateY(${down * 100}%) rotateX(${-angle}rad) scale(${mix(1, magnified, near)});opacity:${opacity}`
  }
