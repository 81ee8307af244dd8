import { isShown } from '@/toolkit/device/screen'

export const TAB_STOPS = 'button:enabled, input:enabled, textarea:enabled, a[href], [tabindex="0"]'

/** Returns the page's next tab stop after `element`. Skips buttons in the same field, such as a password's eye. */
export function nextTabStop(element: HTMLElement) {
  const stops = [...(element.closest('.page, .overlay') ?? document).querySelectorAll<HTMLElement>(TAB_STOPS)]
  const field = element.closest('label')
  return stops.slice(stops.indexOf(element) + 1).find((next) => !field?.contains(next) && isShown(next))
}
