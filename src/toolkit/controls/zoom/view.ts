import { mix } from '@/toolkit/motion/curves'

/** How a picture is shown in its box: its scale, and the offset of its centre from the centre of the box, in px. */
export interface View {
  x: number
  y: number
  scale: number
}
export interface Point {
  x: number
  y: number
}

export const UNZOOMED: View = { x: 0, y: 0, scale: 1 }

/** Returns the view at `newScale`, with `point` moved to `target`. Both are relative to the centre of the box. */
export function zoomed({ x, y, scale }: View, newScale: number, point: Point, target: Point = point): View {
  const factor = newScale / scale
  return { x: target.x - (point.x - x) * factor, y: target.y - (point.y - y) * factor, scale: newScale }
}

/** Returns the nearest view that is not below scale 1 and shows no empty space that the picture could fill. */
export function settled(view: View, box: Point, picture: Point): View {
  if (view.scale <= 1) return UNZOOMED
  const maxOffset = (side: 'x' | 'y') => Math.max(0, (picture[side] * view.scale - box[side]) / 2)
  const clamp = (side: 'x' | 'y') => Math.min(maxOffset(side), Math.max(-maxOffset(side), view[side]))
  return { x: clamp('x'), y: clamp('y'), scale: view.scale }
}

export const between = (a: View, b: View, progress: number): View => ({
  x: mix(a.x, b.x, progress),
  y: mix(a.y, b.y, progress),
  scale: mix(a.scale, b.scale, progress),
})
