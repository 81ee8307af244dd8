interface Point {
  x: number
  y: number
}

export const MINI_WIDTH = 200
/** Under the picture there is room for the title. */
export const miniHeight = (aspectRatio: number) => MINI_WIDTH / aspectRatio + 33

/** Where the upper left corner of the mini player may stand. */
interface Room {
  top: number
  left: number
  right: number
  bottom: number
}

/** What is not for the mini player at the screen's edges, in px. */
export interface Margins {
  /** At the left, and at the right: the camera of a phone held sideways. */
  side: number
  /** The bar with the tabs, also on pages without one: what it would cover there are buttons. */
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

/** px/ms. */
const FLUNG_AWAY = -1
const THROWN = 0.3
/** A thrown player heads for the corner that it would come closest to in this time, in ms. */
const RUN_ON = 250

/** Where the mini player goes once the finger has left it: away, into a corner, or it stays where it was put. */
export function thrownTo(from: Point, speed: Point, room: Room): Point | 'away' {
  if (speed.x < FLUNG_AWAY) return 'away'
  if (Math.hypot(speed.x, speed.y) < THROWN) return from
  return {
    x: from.x + speed.x * RUN_ON < (room.left + room.right) / 2 ? room.left : room.right,
    y: from.y + speed.y * RUN_ON < (room.top + room.bottom) / 2 ? room.top : room.bottom,
  }
}
