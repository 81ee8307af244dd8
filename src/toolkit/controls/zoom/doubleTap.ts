import { useRef } from 'preact/hooks'

/** px and ms between two taps that belong together. */
const NEAR = 40
const SOON = 300

/** Gives an `onClick` that tells of the second of two quick taps on one spot. */
export function useDoubleTap(onDoubleTap: (event: MouseEvent) => void) {
  const first = useRef<MouseEvent | undefined>(undefined)
  return (event: MouseEvent) => {
    const before = first.current
    const isSecond =
      before &&
      event.timeStamp - before.timeStamp < SOON &&
      Math.hypot(event.clientX - before.clientX, event.clientY - before.clientY) < NEAR
    first.current = isSecond ? undefined : event
    if (isSecond) onDoubleTap(event)
  }
}
