import { isShown } from '@/toolkit/device/screen'

const STOPS = 'button:enabled, input:enabled, textarea:enabled, a[href], [tabindex="0"]'

/** What comes after `stop` for who moves on by the keyboard, on the same page. A field's own buttons are passed over. */
export function nextStop(stop: HTMLElement) {
  const stops = [...(stop.closest('.page, .overlay') ?? document).querySelectorAll<HTMLElement>(STOPS)]
  const field = stop.closest('label')
  return stops.slice(stops.indexOf(stop) + 1).find((other) => !field?.contains(other) && isShown(other))
}

/** Brings the keyboard into an area: to what comes first there, or last for who comes back. Gives whether it took it. */
export function enter(area: Element, comesBack: boolean) {
  const all = (what: string) => [...area.querySelectorAll<HTMLElement>(`:is(${what}):not([tabindex="-1"])`)]
  const stops = comesBack ? all(STOPS).reverse() : all(STOPS)
  // A list without any takes the keyboard itself, to be scrolled.
  return [...stops, ...all('.scroll-y')].some((stop) => {
    stop.focus()
    return document.activeElement === stop
  })
}
