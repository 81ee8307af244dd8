/** The position of a picture card: `left` in vw, `top` in dvh. */
type VideoCardPosition = Record<'left' | 'top' | 'scale' | 'opacity', number>

const visibleVideoCardCount = 4
const inBetweenVideoCardTopPadding = 3.5
const videoCardsScaleDifference = 0.115

/** Returns the position of a card with `depth` cards on top of it. At -1, the card has been thrown off the screen. */
export const videoCardPosition = (depth: number): VideoCardPosition =>
  depth < 0
    ? { left: 10, top: -40, scale: 1, opacity: 1 }
    : {
        left: 10,
        top: 30 - depth * inBetweenVideoCardTopPadding,
        scale: Math.max(0.1, 1 - depth * videoCardsScaleDifference),
        opacity: depth < visibleVideoCardCount ? 1 : 0,
      }

/** Returns the position from which a card flies in: off the screen, and larger than in the stack. */
export const videoCardStart = (depth: number): VideoCardPosition => ({
  ...videoCardPosition(depth),
  left: -120,
  scale: Math.max(0.1, 1.75 - depth * 0.1),
})

/** The position of a details card: `left` in vw, `angle` in degrees. */
type DetailsPosition = Record<'left' | 'angle', number>

export const detailsPositions = {
  /** Where the first details card starts: unlike the later ones, it slides in upright. */
  start: { left: -90, angle: 0 },
  waiting: { left: 115, angle: 25 },
  shown: { left: 15, angle: 0 },
  removed: { left: -90, angle: -25 },
} satisfies Record<string, DetailsPosition>
