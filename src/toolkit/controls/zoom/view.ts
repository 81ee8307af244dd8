import { mix } from '@/toolkit/motion/curves'

/** The visible part of a picture: its scale, and the distance of its centre from the centre of its box, in px. */
export interface View {
  x: number
  y: number
  scale: number
}
export interface Point {
  x: number
  y: number
}

export const WHOLE: View = { x: 0, y: 0, scale: 1 }

/** Returns the view at scale `to`, with the point at `from` moved to `at`. Both are relative to the box's centre. */
export function zoomed({ x, y, scale }: View, to: number, from: Point, at: Point = from): View {
  const by = to / scale
  return { x: at.x - (from.x - x) * by, y: at.y - (from.y - y) * by, scale: to }
}

/** Returns the nearest view that is not below scale 1 and shows no empty space that the picture could fill. */
export function settled(view: View, box: Point, picture: Point): View {
  if (view.scale <= 1) return WHOLE
  const room = (side: 'x' | 'y') => Math.max(0, (picture[side] * view.scale - box[side]) / 2)
  const within = (side: 'x' | 'y') => Math.min(room(side), Math.max(-room(side), view[side]))
  return { x: within('x'), y: within('y'), scale: view.scale }
}

export const between = (a: View, b: View, way: number): View => ({
  x: mix(a.x, b.x, way),
  y: mix(a.y, b.y, way),
  scale: mix(a.scale, b.scale, way),
})
