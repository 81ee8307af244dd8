import { mix } from '@/toolkit/motion/curves'

export type Tab = 1 | 2 | 3 | 4

/** The middle of each tab, in shares of the screen's width: they stand evenly along the three quarters that the bar has. */
export const tabPlaces: Record<Tab, number> = { 1: 0.09375, 2: 0.28125, 3: 0.46875, 4: 0.65625 }

type Point = readonly [x: number, y: number]

/** The beat itself, always 30 px long, half-way between the tabs. Its steps are uneven, and so is the pulse. */
const BEAT: readonly Point[] = [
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
const LENGTH = 30

/** How far the lead-in has come at each of its points: tiny steps first, then larger ones. The tail mirrors it. */
const LEAD_IN = [...steps(0, 0.1, 0.01), ...steps(0.15, 0.95, 0.05)]

/** The points that the trace runs through from one place to another. The pen takes as long from each to the next. */
export function heartBeat(start: number, end: number): readonly Point[] {
  const way = end < start ? -1 : 1
  const beat = (start + end - way * LENGTH) / 2
  return [
    ...LEAD_IN.map((share): Point => [mix(start, beat, share), 0]),
    ...BEAT.map(([x, y]): Point => [beat + way * x, y]),
    ...LEAD_IN.toReversed().map((share): Point => [mix(end, beat + way * LENGTH, share), 0]),
  ]
}

/** The trace at each moment: its head runs evenly through the points, its tail lingers and then rushes after it. */
export function traceAt(points: readonly Point[], progress: number) {
  const head = (points.length - 1) * progress
  const tail = (head * (1 - Math.cos(Math.PI * progress ** 5))) / 2
  const between = points.slice(Math.floor(tail) + 1, Math.ceil(head))
  const [x] = pointAt(points, head)
  return {
    line: head > tail ? `M${[pointAt(points, tail), ...between, pointAt(points, head)].join('L')}` : '',
    head: x,
    /** The dot at the head is there at both ends of the way, and gone in between. */
    radius: 4 * ((Math.cos(2 * Math.PI * progress) + 1) / 2) ** 10,
  }
}

/** A place between two points, for a pen that moves a little in every frame. */
function pointAt(points: readonly Point[], place: number): Point {
  const [before, after] = [points[Math.floor(place)], points[Math.ceil(place)]] as [Point, Point]
  return [mix(before[0], after[0], place % 1), mix(before[1], after[1], place % 1)]
}

function steps(from: number, to: number, by: number) {
  return Array.from({ length: Math.round((to - from) / by) + 1 }, (_, step) => from + step * by)
}
