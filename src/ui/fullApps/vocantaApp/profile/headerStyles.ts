import { easeInOut, mix } from '@/toolkit/motion/curves'

/** Height of the header in px before the user scrolls. */
const FULL_HEIGHT = 150
const PHOTO_SIZE = 0.6 * FULL_HEIGHT
/** Distance between the photo and the name, as a fraction of the header's height. */
const GAP = 0.05

/**
 * Returns how far the header has shrunk, from 0 to 1: 0.2 at the top of the page, 0.6 at its end. Pulling the page down
 * beyond its top reduces this to 0, so that the header grows.
 */
export const shrinkAt = (scrolled: number, maxScroll: number) =>
  maxScroll > 0 ? Math.min(1, Math.max(0, 0.2 + 0.4 * (scrolled / maxScroll))) : 0

/**
 * Returns the styles of the parts that move when the header shrinks: the photo gets smaller and moves to the side, the
 * name and the title move up into its place, and the rest of the page follows.
 */
export function headerStyles(shrink: number) {
  const t = easeInOut(shrink)
  const height = mix(FULL_HEIGHT, 110, t)
  const photo = height * mix(0.6, 0.2, t)
  const textOffset = photo + height * GAP - (PHOTO_SIZE + FULL_HEIGHT * GAP) + mix(0, -65, t)
  return {
    photo: `transform:translateX(${mix(3, -140, t)}px) scale(${photo / PHOTO_SIZE})`,
    texts: `transform:translateY(${textOffset}px)`,
    page: `transform:translateY(${height - FULL_HEIGHT}px)`,
  }
}
