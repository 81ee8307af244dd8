import { mix } from '@/toolkit/motion/curves'

/** Returns the style of an item by its distance from the middle, in rows; positive below the middle. */
export type ItemStyle = (distance: number) => string

export const flat: ItemStyle = (distance) => `transform:translateY(${distance * 100}%)`

/**
 * Arranges the items on a round drum with a `radius` in rows. The item in the middle is scaled by `magnified`, and the
 * others move apart to make space for it.
 */
export const drum =
  ({ radius = 4, magnified = 1 } = {}): ItemStyle =>
  (distance) => {
    const angle = Math.min(Math.PI / 2, Math.max(-Math.PI / 2, distance / radius))
    const closeness = Math.max(0, 1 - Math.abs(distance))
    const spacing = (Math.min(1, Math.max(-1, distance)) * (magnified - 1)) / 2
    const offset = radius * Math.sin(angle) + spacing
    const opacity = mix(0.5, 1, closeness) * Math.cos(angle)
    return `transform:translateY(${offset * 100}%) rotateX(${-angle}rad) scale(${mix(1, magnified, closeness)});opacity:${opacity}`
  }
