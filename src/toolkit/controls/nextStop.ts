import { isShown } from '@/toolkit/device/screen'

export const STOPS = 'button:enabled, input:enabled, textarea:enabled, a[href], [tabindex="0"]'

/** What comes after `stop` for who moves on by the keyboard, on the same page. A field's own buttons are passed over. */
export function nextStop(stop: HTMLElement) {
  const stops = [...(stop.closest('.page, .overlay') ?? document).querySelectorAll<HTMLElement>(STOPS)]
  const field = stop.closest('label')
  return stops.slice(stops.indexOf(stop) + 1).find((other) => !field?.contains(other) && isShown(other))
}
