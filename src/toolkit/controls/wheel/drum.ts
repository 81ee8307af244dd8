import { mix } from '@/toolkit/motion/curves'

/** The style of an item that lies `away` rows from the middle, down being positive. */
export type Turn = (away: number) => string

/** A flat column. */
export const flat: Turn = (away) => `transform:translateY(${away * 100}%)`

/**
 * Rows on a drum that turns away above and below, `radius` rows thick. The one in the middle is `magnified` and keeps
 * the others at a distance.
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
