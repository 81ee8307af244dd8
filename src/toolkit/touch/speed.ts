/** Returns a function for a finger's speed in px/ms over the last 100 ms: a finger that has stopped has speed 0. */
export function speedTracker(start: PointerEvent) {
  let trail = [start]
  return (now: PointerEvent) => {
    trail = [...trail.filter((event) => now.timeStamp - event.timeStamp < 100), now]
    const first = trail[0] ?? now
    // Count at least one frame: events that arrive all at once would otherwise look like a flick.
    const time = Math.max(16, now.timeStamp - first.timeStamp)
    return { x: (now.clientX - first.clientX) / time, y: (now.clientY - first.clientY) / time }
  }
}
