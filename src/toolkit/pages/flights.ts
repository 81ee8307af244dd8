import { effect } from '@preact/signals'
import { isShown } from '@/toolkit/device/screen'
import type { AnimationControls } from '@/toolkit/motion/animation'
import { fastOutSlowIn, mix } from '@/toolkit/motion/curves'
import type { Entry } from './stack'

/** Inherited CSS properties. They are set on the flying copy of a shared element, because it has another parent. */
const INHERITED_STYLES = ['color', 'direction', 'font', 'letterSpacing', 'textAlign', 'whiteSpace'] as const

interface SharedElement {
  element: HTMLElement
  inView: boolean
  left: number
  top: number
  width: number
  height: number
  radii: number[]
  /** Top and bottom of the list that contains the element. Beyond them, the element is clipped. */
  listTop: number
  listBottom: number
}

const CORNERS = [
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomRightRadius',
  'borderBottomLeftRadius',
] as const

/**
 * During a page transition, elements with the same `data-shared` on both pages fly from one position to the other. The
 * flying element is a copy of the one at the destination, or of the one at the start if the destination's pictures
 * haven't loaded yet. Both originals are hidden meanwhile.
 */
export function startFlights(below: Element | null, page: Element, { transition, route }: Entry) {
  if (!below || flights.has(transition) || !transition.running) return
  const opens = transition.progress.peek() < 0.5
  const from = findSharedElements(opens ? below : page)
  const to = findSharedElements(opens ? page : below)
  const pairs = [...to].flatMap(([tag, destination]) => {
    const start = from.get(tag)
    return start && (start.inView || destination.inView) ? [{ start, destination }] : []
  })
  if (!pairs.length) return

  const layer = document.createElement('div')
  layer.className = `flights ${route.skin ?? ''}`
  const copies = pairs.map(({ start, destination }) => {
    const copy = copyOf(arePicturesLoaded(destination.element) ? destination.element : start.element)
    layer.append(copy)
    for (const { element } of [start, destination]) element.dataset.flying = ''
    return { copy, start, destination }
  })
  page.parentElement?.append(layer)

  const stopMoving = effect(() => {
    const progress = fastOutSlowIn(opens ? transition.progress.value : 1 - transition.progress.value)
    for (const { copy, start, destination } of copies) {
      const interpolate = (side: 'left' | 'top' | 'width' | 'height' | 'listTop' | 'listBottom') =>
        mix(start[side], destination[side], progress)
      copy.style.transform = `translate(${interpolate('left')}px, ${interpolate('top')}px)`
      copy.style.width = `${interpolate('width')}px`
      copy.style.height = `${interpolate('height')}px`
      copy.style.clipPath = `inset(${interpolate('listTop') - interpolate('top')}px -100vw ${interpolate('top') + interpolate('height') - interpolate('listBottom')}px)`
      copy.style.borderRadius = start.radii
        .map((startRadius, corner) => `${mix(startRadius, destination.radii[corner] ?? 0, progress)}px`)
        .join(' ')
    }
    if (transition.phase.value === 'atStart' || transition.phase.value === 'atEnd') endFlights(transition)
  })
  flights.set(transition, () => {
    stopMoving()
    layer.remove()
    for (const { start, destination } of pairs) {
      delete start.element.dataset.flying
      delete destination.element.dataset.flying
    }
  })
}

const flights = new Map<AnimationControls, () => void>()

/** Ends the flights of a page transition, even if the transition itself was interrupted. */
export function endFlights(transition: AnimationControls) {
  flights.get(transition)?.()
  flights.delete(transition)
}

/**
 * Returns the page's shared elements by their `data-shared` value, with positions relative to the page. If several
 * elements have the same value, the first visible one counts.
 */
function findSharedElements(page: Element) {
  const pageBox = page.getBoundingClientRect()
  const found = new Map<string, SharedElement>()
  for (const element of page.querySelectorAll<HTMLElement>('[data-shared]')) {
    const tag = element.dataset.shared
    const box = element.getBoundingClientRect()
    const inView =
      box.right > pageBox.left &&
      box.left < pageBox.right &&
      box.bottom > pageBox.top &&
      box.top < pageBox.bottom
    const isBetter = tag && box.width > 0 && (!found.has(tag) || (inView && !found.get(tag)?.inView))
    if (!isBetter || !isShown(element)) continue
    const style = getComputedStyle(element)
    const listBox = (element.closest('.scroll-y') ?? page).getBoundingClientRect()
    found.set(tag, {
      radii: CORNERS.map((corner) => radius(style[corner], box)),
      element,
      inView,
      left: box.left - pageBox.left,
      top: box.top - pageBox.top,
      width: box.width,
      height: box.height,
      listTop: listBox.top - pageBox.top,
      listBottom: listBox.bottom - pageBox.top,
    })
  }
  return found
}

/**
 * Converts a corner's computed radius to px, and limits it to half of the element's size. Circles often have a radius
 * in percent, or one that is larger than the element.
 */
function radius(corner: string, { width, height }: DOMRect) {
  const half = Math.min(width, height) / 2
  const value = Number.parseFloat(corner) || 0
  return Math.min(half, corner.includes('%') ? (value / 100) * width : value)
}

function arePicturesLoaded(element: HTMLElement) {
  const pictures = element instanceof HTMLImageElement ? [element] : element.querySelectorAll('img')
  return [...pictures].every((picture) => picture.complete && picture.naturalWidth > 0)
}

function copyOf(element: HTMLElement) {
  const copy = element.cloneNode(true) as HTMLElement
  const style = getComputedStyle(element)
  for (const name of INHERITED_STYLES) copy.style[name] = style[name]
  Object.assign(copy.style, {
    position: 'absolute',
    inset: '0 auto auto 0',
    margin: '0',
    maxWidth: 'none',
    maxHeight: 'none',
  })
  copy.removeAttribute('data-shared')
  copy.removeAttribute('data-flying')
  return copy
}
