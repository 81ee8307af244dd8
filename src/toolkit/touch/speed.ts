/** Returns a function that calculates a finger's speed in px/ms over the last 100 ms: 0 if the finger has stopped. */
export function speedTracker(start: PointerEvent) {
  let trail = [start]
  return (now: PointerEvent) => {
    trail = [...trail.filter((event) => now.timeStamp - event.timeStamp < 100), now]
    const first = trail[0] ?? now
    // Assume at least the duration of one frame: events that fire all at once would otherwise look like a fast flick.
    const time = Math.max(16, now.timeStamp - first.timeStamp)
    return { x: (now.clientX - first.clientX) / time, y: (now.clientY - first.clientY) / time }
  }
}
