import { isShown } from '@/toolkit/device/screen'

export const STOPS = 'button:enabled, input:enabled, textarea:enabled, a[href], [tabindex="0"]'

/** Returns the tab stop that follows `stop` on the same page. The buttons inside its own field are skipped. */
export function nextStop(stop: HTMLElement) {
  const stops = [...(stop.closest('.page, .overlay') ?? document).querySelectorAll<HTMLElement>(STOPS)]
  const field = stop.closest('label')
  return stops.slice(stops.indexOf(stop) + 1).find((other) => !field?.contains(other) && isShown(other))
}
