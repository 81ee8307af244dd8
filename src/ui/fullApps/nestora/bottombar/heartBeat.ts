import { mix } from '@/toolkit/motion/curves'

export type Tab = 1 | 2 | 3 | 4

/**
 * The distance from the start of the bar's content to the centre of each tab, in screen widths. The content is three
 * quarters of the screen wide, and the tabs are evenly spaced in it.
 */
export const tabCentres: Record<Tab, number> = { 1: 0.09375, 2: 0.28125, 3: 0.46875, 4: 0.65625 }

type Point = readonly [x: number, y: number]

/**
 * The points of the pulse (the zigzag half-way between the two tabs), in px from its start. They are unevenly spaced on
 * purpose: drawing takes the same time from each point to the next, so the speed varies.
 */
const PULSE: readonly Point[] = [
  [0, 0],
  [1.5, -1.5],
  [3, -3],
  [4.5, 1],
  [6, 5],
  [7.5, -7.5],
  [9, -10],
  [11, -1],
  [13, 8],
  [15, 2],
  [17, -4],
  [19, 0],
  [21, 4],
  [23, 0.5],
  [25, -3],
  [27.5, -1.5],
  [30, 0],
]
const PULSE_WIDTH = 30

/**
 * The points of the flat line before the pulse, as fractions of its length. They are closest together at the start, so
 * that the trace starts slowly. The flat line after the pulse is its mirror image.
 */
const LEAD_IN = [...steps(0, 0.1, 0.01), ...steps(0.15, 0.95, 0.05)]

/** Returns the points of the trace between two x positions. Drawing takes the same time from each point to the next. */
export function heartBeat(start: number, end: number): readonly Point[] {
  const direction = end < start ? -1 : 1
  const pulseStart = (start + end - direction * PULSE_WIDTH) / 2
  return [
    ...LEAD_IN.map((fraction): Point => [mix(start, pulseStart, fraction), 0]),
    ...PULSE.map(([x, y]): Point => [pulseStart + direction * x, y]),
    ...LEAD_IN.toReversed().map(
      (fraction): Point => [mix(end, pulseStart + direction * PULSE_WIDTH, fraction), 0],
    ),
  ]
}

/**
 * Returns the visible part of the trace at `progress`. Its head moves from point to point at a steady rate. Its tail
 * hardly moves at first, then catches up with the head.
 */
export function traceAt(points: readonly Point[], progress: number) {
  const head = (points.length - 1) * progress
  const tail = (head * (1 - Math.cos(Math.PI * progress ** 5))) / 2
  const between = points.slice(Math.floor(tail) + 1, Math.ceil(head))
  const [x] = pointAt(points, head)
  return {
    line: head > tail ? `M${[pointAt(points, tail), ...between, pointAt(points, head)].join('L')}` : '',
    head: x,
    /** Radius of the dot at the head, which appears only near the start and the end of the animation. */
    radius: 4 * ((Math.cos(2 * Math.PI * progress) + 1) / 2) ** 10,
  }
}

/** Returns the point at a fractional index, interpolated between its neighbours, so that the trace grows smoothly. */
function pointAt(points: readonly Point[], index: number): Point {
  const [before, after] = [points[Math.floor(index)], points[Math.ceil(index)]] as [Point, Point]
  return [mix(before[0], after[0], index % 1), mix(before[1], after[1], index % 1)]
}

function steps(from: number, to: number, by: number) {
  return Array.from({ length: Math.round((to - from) / by) + 1 }, (_, step) => from + step * by)
}
