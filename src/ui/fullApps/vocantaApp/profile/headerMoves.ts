import { easeInOut, mix } from '@/toolkit/motion/curves'

/** How tall the header is before anything has been scrolled. */
const TALLEST = 150
const PHOTO = 0.6 * TALLEST
/** Between the photo and the name, as a share of the header. */
const GAP = 0.05

/** How far the header has shrunk: 0.2 at the top of the page, 0.6 at its end. Pulled past the top, it swells to 0. */
export const shrinkAt = (scrolled: number, room: number) =>
  room > 0 ? Math.min(1, Math.max(0, 0.2 + 0.4 * (scrolled / room))) : 0

/** The photo shrinks and makes way to the side, the name and the title rise into its place, and the page follows. */
export function headerMoves(shrink: number) {
  const t = easeInOut(shrink)
  const height = mix(TALLEST, 110, t)
  const photo = height * mix(0.6, 0.2, t)
  const rise = photo + height * GAP - (PHOTO + TALLEST * GAP) + mix(0, -65, t)
  return {
    photo: `transform:translateX(${mix(3, -140, t)}px) scale(${photo / PHOTO})`,
    texts: `transform:translateY(${rise}px)`,
    page: `transform:translateY(${height - TALLEST}px)`,
  }
}
