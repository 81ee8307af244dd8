import { effect } from '@preact/signals'
import { isShown } from '@/toolkit/device/screen'
import type { AnimationControls } from '@/toolkit/motion/animation'
import { fastOutSlowIn, mix } from '@/toolkit/motion/curves'
import type { Entry } from './stack'

/** Inherited styles that a copy would lose outside of its original parent. */
const INHERITED = ['color', 'direction', 'font', 'letterSpacing', 'textAlign', 'whiteSpace'] as const

interface Place {
  element: HTMLElement
  inView: boolean
  left: number
  top: number
  width: number
  height: number
  corners: number[]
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
 * During a page transition, elements with the same `data-shared` on both pages fly from one position to the other. What
 * flies is a copy of the element at the destination, or of the one at the start if the destination's pictures haven't
 * loaded yet. Both originals are hidden meanwhile.
 */
export function fly(below: Element | null, page: Element, { transition, route }: Entry) {
  if (!below || flights.has(transition) || !transition.running) return
  const opens = transition.progress.peek() < 0.5
  const from = tagged(opens ? below : page)
  const to = tagged(opens ? page : below)
  const pairs = [...to].flatMap(([tag, landing]) => {
    const start = from.get(tag)
    return start && (start.inView || landing.inView) ? [{ start, landing }] : []
  })
  if (!pairs.length) return

  const layer = document.createElement('div')
  layer.className = `flights ${route.skin ?? ''}`
  const copies = pairs.map(({ start, landing }) => {
    const copy = copyOf(hasPictures(landing.element) ? landing.element : start.element)
    layer.append(copy)
    for (const { element } of [start, landing]) element.dataset.flying = ''
    return { copy, start, landing }
  })
  page.parentElement?.append(layer)

  const end = effect(() => {
    const way = fastOutSlowIn(opens ? transition.progress.value : 1 - transition.progress.value)
    for (const { copy, start, landing } of copies) {
      const at = (side: 'left' | 'top' | 'width' | 'height' | 'listTop' | 'listBottom') =>
        mix(start[side], landing[side], way)
      copy.style.transform = `translate(${at('left')}px, ${at('top')}px)`
      copy.style.width = `${at('width')}px`
      copy.style.height = `${at('height')}px`
      copy.style.clipPath = `inset(${at('listTop') - at('top')}px -100vw ${at('top') + at('height') - at('listBottom')}px)`
      copy.style.borderRadius = start.corners
        .map((from, corner) => `${mix(from, landing.corners[corner] ?? 0, way)}px`)
        .join(' ')
    }
    if (transition.phase.value === 'atStart' || transition.phase.value === 'atEnd') land(transition)
  })
  flights.set(transition, () => {
    end()
    layer.remove()
    for (const { start, landing } of pairs) {
      delete start.element.dataset.flying
      delete landing.element.dataset.flying
    }
  })
}

const flights = new Map<AnimationControls, () => void>()

/** Ends the flights of a page transition, even if the transition itself was interrupted. */
export function land(transition: AnimationControls) {
  flights.get(transition)?.()
  flights.delete(transition)
}

/**
 * Returns the element for each `data-shared` tag, with its position relative to the page. If several have the same tag,
 * the first visible one counts.
 */
function tagged(page: Element) {
  const frame = page.getBoundingClientRect()
  const places = new Map<string, Place>()
  for (const element of page.querySelectorAll<HTMLElement>('[data-shared]')) {
    const tag = element.dataset.shared
    const box = element.getBoundingClientRect()
    const inView =
      box.right > frame.left && box.left < frame.right && box.bottom > frame.top && box.top < frame.bottom
    const better = tag && box.width > 0 && (!places.has(tag) || (inView && !places.get(tag)?.inView))
    if (!better || !isShown(element)) continue
    const style = getComputedStyle(element)
    const list = (element.closest('.scroll-y') ?? page).getBoundingClientRect()
    places.set(tag, {
      corners: CORNERS.map((corner) => radius(style[corner], box)),
      element,
      inView,
      left: box.left - frame.left,
      top: box.top - frame.top,
      width: box.width,
      height: box.height,
      listTop: list.top - frame.top,
      listBottom: list.bottom - frame.top,
    })
  }
  return places
}

/** Returns a corner's radius in px, also for circles, whose radius is given in percent or larger than the element. */
function radius(corner: string, { width, height }: DOMRect) {
  const half = Math.min(width, height) / 2
  const value = Number.parseFloat(corner) || 0
  return Math.min(half, corner.includes('%') ? (value / 100) * width : value)
}

function hasPictures(element: HTMLElement) {
  const pictures = element instanceof HTMLImageElement ? [element] : element.querySelectorAll('img')
  return [...pictures].every((picture) => picture.complete && picture.naturalWidth > 0)
}

function copyOf(element: HTMLElement) {
  const copy = element.cloneNode(true) as HTMLElement
  const style = getComputedStyle(element)
  for (const name of INHERITED) copy.style[name] = style[name]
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
