/** Tells the speed of a finger, in px/ms over the last tenth of a second: one that has stopped stands still. */
export function trailOf(start: PointerEvent) {
  let trail = [start]
  return (now: PointerEvent) => {
    trail = [...trail.filter((event) => now.timeStamp - event.timeStamp < 100), now]
    const first = trail[0] ?? now
    // Never less than a frame: events that come in a bunch would count as a flick.
    const time = Math.max(16, now.timeStamp - first.timeStamp)
    return { x: (now.clientX - first.clientX) / time, y: (now.clientY - first.clientY) / time }
  }
}
