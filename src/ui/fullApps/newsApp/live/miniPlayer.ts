interface Point {
  x: number
  y: number
}

export const MINI_WIDTH = 200
/** Returns the mini player's height: that of the picture, and 33 px for the title below it. */
export const miniHeight = (aspectRatio: number) => MINI_WIDTH / aspectRatio + 33

/** The range of positions, in px, for the mini player's upper left corner. */
interface Bounds {
  top: number
  left: number
  right: number
  bottom: number
}

/** Space at the screen's edges that the mini player leaves free, in px. */
export interface Margins {
  /** On the left and on the right, so that the camera cutout of a phone in landscape doesn't cover the player. */
  side: number
  /** The height of the tab bar. Also left free on pages without a tab bar, as they may have buttons in its place. */
  bottom: number
}

export const boundsIn = (
  screen: { width: number; height: number },
  height: number,
  { side, bottom }: Margins,
): Bounds => ({
  top: 48,
  left: side,
  right: screen.width - side - MINI_WIDTH,
  bottom: screen.height - bottom - height - 16,
})

export const clampTo = ({ x, y }: Point, { top, left, right, bottom }: Bounds): Point => ({
  x: Math.max(left, Math.min(right, x)),
  y: Math.max(top, Math.min(bottom, y)),
})

/**
 * Speeds in px/ms. A fling to the left beyond `CLOSING_SPEED` closes the player; a throw beyond `THROW_SPEED` moves it
 * to a corner.
 */
const CLOSING_SPEED = -1
const THROW_SPEED = 0.3
/** A thrown player moves to the corner nearest to the point that it would reach in this time, in ms. */
const MOMENTUM_MS = 250

/** Returns where the mini player moves when it is released: off the screen, to a corner, or nowhere. */
export function releaseTarget(from: Point, speed: Point, bounds: Bounds): Point | 'offscreen' {
  if (speed.x < CLOSING_SPEED) return 'offscreen'
  if (Math.hypot(speed.x, speed.y) < THROW_SPEED) return from
  return {
    x: from.x + speed.x * MOMENTUM_MS < (bounds.left + bounds.right) / 2 ? bounds.left : bounds.right,
    y: from.y + speed.y * MOMENTUM_MS < (bounds.top + bounds.bottom) / 2 ? bounds.top : bounds.bottom,
  }
}
