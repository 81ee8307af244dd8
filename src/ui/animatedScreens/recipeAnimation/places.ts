/** Where a picture card is: `left` in vw, `top` in dvh. */
type VideoCardPlace = Record<'left' | 'top' | 'scale' | 'opacity', number>

const visibleVideoCardCount = 4
const inBetweenVideoCardTopPadding = 3.5
const videoCardsScaleDifference = 0.115

/** The place of a card with `depth` others on top of it. The one just thrown, at -1, is out of the screen. */
export const videoCardPlace = (depth: number): VideoCardPlace =>
  depth < 0
    ? { left: 10, top: -40, scale: 1, opacity: 1 }
    : {
        left: 10,
        top: 30 - depth * inBetweenVideoCardTopPadding,
        scale: Math.max(0.1, 1 - depth * videoCardsScaleDifference),
        opacity: depth < visibleVideoCardCount ? 1 : 0,
      }

/** A card flies in from beside the screen, larger than it will be. */
export const videoCardStart = (depth: number): VideoCardPlace => ({
  ...videoCardPlace(depth),
  left: -120,
  scale: Math.max(0.1, 1.75 - depth * 0.1),
})

/** Where a details card is: `left` in vw, `angle` in degrees. */
type DetailsPlace = Record<'left' | 'angle', number>

export const detailsPlaces = {
  /** Of the very first one, which comes in upright. */
  start: { left: -90, angle: 0 },
  waiting: { left: 115, angle: 25 },
  shown: { left: 15, angle: 0 },
  gone: { left: -90, angle: -25 },
} satisfies Record<string, DetailsPlace>
