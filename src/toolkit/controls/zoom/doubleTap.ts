import { useRef } from 'preact/hooks'

/** Maximum distance in px and in ms between the two taps of a double tap. */
const NEAR = 40
const SOON = 300

/** Returns an `onClick` handler that calls `onDoubleTap` on the second of two quick taps on one spot. */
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
