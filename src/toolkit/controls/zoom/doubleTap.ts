import { useRef } from 'preact/hooks'

/** Maximum distance in px and in ms between the two taps of a double tap. */
const MAX_DISTANCE = 40
const MAX_DELAY_MS = 300

/** Returns an `onClick` handler that calls `onDoubleTap` on the second of two quick taps on one spot. */
export function useDoubleTap(onDoubleTap: (event: MouseEvent) => void) {
  const firstTap = useRef<MouseEvent | undefined>(undefined)
  return (event: MouseEvent) => {
    const previous = firstTap.current
    const isSecond =
      previous &&
      event.timeStamp - previous.timeStamp < MAX_DELAY_MS &&
      Math.hypot(event.clientX - previous.clientX, event.clientY - previous.clientY) < MAX_DISTANCE
    firstTap.current = isSecond ? undefined : event
    if (isSecond) onDoubleTap(event)
  }
}
