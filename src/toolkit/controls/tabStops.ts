import { isShown } from '@/toolkit/device/screen'

export const TAB_STOPS = 'button:enabled, input:enabled, textarea:enabled, a[href], [tabindex="0"]'

/** Returns the tab stop after `element` on the same page. Other buttons in the field of `element` are skipped. */
export function nextTabStop(element: HTMLElement) {
  const stops = [...(element.closest('.page, .overlay') ?? document).querySelectorAll<HTMLElement>(TAB_STOPS)]
  const field = element.closest('label')
  return stops.slice(stops.indexOf(element) + 1).find((next) => !field?.contains(next) && isShown(next))
}
