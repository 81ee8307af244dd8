import { mix } from '@/toolkit/motion/curves'

/** What is in sight of a picture: its scale, and how far its middle lies from that of its box, in px. */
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

/** Another scale, with the part of the picture that was at `from` now at `to`; both from the middle of the box. */
export function zoomed({ x, y, scale }: View, to: number, from: Point, at: Point = from): View {
  const by = to / scale
  return { x: at.x - (from.x - x) * by, y: at.y - (from.y - y) * by, scale: to }
}

/** The nearest view that is no smaller than the whole and shows no empty stripe that could be filled. */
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
