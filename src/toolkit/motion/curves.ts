/** An easing function: maps the elapsed time (0 to 1) to the progress of a movement. */
export type Curve = (t: number) => number

/** Returns the easing function that CSS calls `cubic-bezier(x1, y1, x2, y2)`. */
export function cubic(x1: number, y1: number, x2: number, y2: number): Curve {
  const bezier = (a: number, b: number, t: number) =>
    ((1 - 3 * b + 3 * a) * t + (3 * b - 6 * a)) * t * t + 3 * a * t
  return (x) => {
    if (x <= 0 || x >= 1) return x <= 0 ? 0 : 1
    let low = 0
    let high = 1
    for (let step = 0; step < 20; step++) {
      const middle = (low + high) / 2
      if (bezier(x1, x2, middle) < x) low = middle
      else high = middle
    }
    return bezier(y1, y2, (low + high) / 2)
  }
}

export const linear: Curve = (t) => t
/** Starts at full speed and slows down evenly. */
export const decelerate: Curve = (t) => 1 - (1 - t) ** 2
export const ease = cubic(0.25, 0.1, 0.25, 1)
export const easeIn = cubic(0.42, 0, 1, 1)
export const easeOut = cubic(0, 0, 0.58, 1)
export const easeInOut = cubic(0.42, 0, 0.58, 1)
export const easeInOutSine = cubic(0.445, 0.05, 0.55, 0.95)
export const easeInOutQuad = cubic(0.455, 0.03, 0.515, 0.955)
export const easeInOutQuart = cubic(0.77, 0, 0.175, 1)
export const easeInOutExpo = cubic(1, 0, 0, 1)
export const easeInOutBack = cubic(0.68, -0.55, 0.265, 1.55)
export const easeOutQuart = cubic(0.165, 0.84, 0.44, 1)
export const fastOutSlowIn = cubic(0.4, 0, 0.2, 1)
export const fastLinearToSlowEaseIn = cubic(0.18, 1, 0.04, 1)

/** Bounces at the end like a dropped ball. */
export const bounceOut: Curve = (t) => {
  const hop = (peakTime: number, height: number) => 7.5625 * (t - peakTime / 2.75) ** 2 + height
  if (t < 1 / 2.75) return hop(0, 0)
  if (t < 2 / 2.75) return hop(1.5, 0.75)
  if (t < 2.5 / 2.75) return hop(2.25, 0.9375)
  return hop(2.625, 0.984375)
}
/** Overshoots the end, then swings back and forth until it rests there. */
export const elasticOut: Curve = (t) =>
  t <= 0 || t >= 1 ? Number(t >= 1) : 1 + 2 ** (-10 * t) * Math.sin(((t - 0.1) * 2 * Math.PI) / 0.4)
export const bounceIn: Curve = (t) => 1 - bounceOut(1 - t)
export const bounceInOut: Curve = (t) =>
  t < 0.5 ? (1 - bounceOut(1 - 2 * t)) / 2 : (bounceOut(2 * t - 1) + 1) / 2

const STIFFNESS = 180

/**
 * Returns the position after `t` seconds of a spring that is released at 0 and comes to rest at 1. `damping` must be at
 * most 26: a spring with more damping doesn't swing, and the formula fails.
 */
export function springAt(t: number, { damping = 20 } = {}) {
  const decay = damping / 2
  const frequency = Math.sqrt(STIFFNESS - decay ** 2)
  return 1 - Math.exp(-decay * t) * (Math.cos(frequency * t) + (decay / frequency) * Math.sin(frequency * t))
}

/** Returns the progress of one part of a longer animation: 0 until `from`, 1 from `to` on. */
export function part(progress: number, from: number, to: number, curve: Curve = linear) {
  if (progress >= to) return 1
  if (progress <= from) return 0
  return curve((progress - from) / (to - from))
}

/** Interpolates between `a` and `b`. */
export const mix = (a: number, b: number, t: number) => a + (b - a) * t
