interface Point {
  x: number
  y: number
}

export const MINI_WIDTH = 200
/** Returns the mini player's height: that of the picture, and 33 px for the title below it. */
export const miniHeight = (aspectRatio: number) => MINI_WIDTH / aspectRatio + 33

/** The range of positions, in px, for the mini player's upper left corner. */
interface Room {
  top: number
  left: number
  right: number
  bottom: number
}

/** Space at the screen's edges that the mini player leaves free, in px. */
export interface Margins {
  /** On the left and on the right, for the camera of a phone in landscape. */
  side: number
  /** The height of the tab bar. Also left free on pages without a tab bar, as they may have buttons in its place. */
  bottom: number
}

export const roomIn = (
  screen: { width: number; height: number },
  height: number,
  { side, bottom }: Margins,
): Room => ({
  top: 48,
  left: side,
  right: screen.width - side - MINI_WIDTH,
  bottom: screen.height - bottom - height - 16,
})

export const inRoom = ({ x, y }: Point, { top, left, right, bottom }: Room): Point => ({
  x: Math.max(left, Math.min(right, x)),
  y: Math.max(top, Math.min(bottom, y)),
})

/**
 * Speeds in px/ms. A fling to the left beyond `FLUNG_AWAY` closes the player; a throw beyond `THROWN` moves it to a
 * corner.
 */
const FLUNG_AWAY = -1
const THROWN = 0.3
/** A thrown player moves to the corner nearest to the point that it would reach in this time, in ms. */
const RUN_ON = 250

/** Returns where the mini player moves when it is released: off the screen ('away'), to a corner, or nowhere. */
export function thrownTo(from: Point, speed: Point, room: Room): Point | 'away' {
  if (speed.x < FLUNG_AWAY) return 'away'
  if (Math.hypot(speed.x, speed.y) < THROWN) return from
  return {
    x: from.x + speed.x * RUN_ON < (room.left + room.right) / 2 ? room.left : room.right,
    y: from.y + speed.y * RUN_ON < (room.top + room.bottom) / 2 ? room.top : room.bottom,
  }
}
