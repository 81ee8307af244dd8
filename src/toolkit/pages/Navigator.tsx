import { effect, type ReadonlySignal, useComputed, useSignal } from '@preact/signals'
import { useLayoutEffect, useMemo, useRef } from 'preact/hooks'
import { cubic } from '@/toolkit/motion/curves'
import { reducedMotion } from '@/toolkit/motion/reducedMotion'
import { endFlights, startFlights } from './flights'
import { manageFocus } from './focus'
import { PageContext } from './navigation'
import { SnackBars } from './snackBars'
import type { Entry, Stack } from './stack'
import { useSwipeBack } from './swipeBack'

/** How far the page below shifts while another page slides over it, as a fraction of its width. */
const PARALLAX = 0.3

/** Renders the pages of a stack. Each page stays mounted until it is closed. */
export function Navigator({ stack }: { stack: Stack }) {
  const element = useRef<HTMLDivElement>(null)
  useSwipeBack(element, stack)
  return (
    <div ref={element} class="navigator">
      {stack.entries.value.map((entry) => (
        <PageFrame key={entry.id} stack={stack} entry={entry} />
      ))}
    </div>
  )
}

function PageFrame({ stack, entry }: { stack: Stack; entry: Entry }) {
  const element = useRef<HTMLDivElement>(null)
  const page = useMemo(() => ({ stack, entry }), [stack, entry])
  /**
   * Whether this closing page's shared elements have started to fly back to the page below. A page whose `animation` is
   * `none` is hidden only then, so that these elements don't disappear before their flying copies are shown.
   */
  const areFlightsStarted = useSignal(false)
  // A closing page still catches taps, so that the second tap of a double tap can't hit the page below.
  const closing = useComputed(() => (entry.closing.value ? '' : undefined))
  useLayoutEffect(() => {
    const pageElement = element.current
    if (!pageElement) return
    entry.element = pageElement
    const stopPositioning = entry.route.overlay
      ? () => {}
      : positionPage(pageElement, stack, entry, areFlightsStarted)
    const stopManagingFocus = manageFocus(stack, entry, pageElement)
    if (entry.route.overlay) return stopManagingFocus
    const pageBelow = () => pageElement.previousElementSibling
    startFlights(pageBelow(), pageElement, entry)
    const unsubscribe = entry.closing.subscribe((isClosing) => {
      if (!isClosing) return
      // By the next frame, the page below is in view again and re-rendered, so its shared elements can be found.
      requestAnimationFrame(() => {
        startFlights(pageBelow(), pageElement, entry)
        areFlightsStarted.value = true
      })
    })
    return () => {
      stopManagingFocus()
      stopPositioning()
      unsubscribe()
      endFlights(entry.transition)
    }
  }, [])
  const content = useMemo(() => entry.route.page(), [entry])
  return (
    <PageContext.Provider value={page}>
      <div
        ref={element}
        class={`${entry.route.overlay ? 'overlay' : 'page'} ${entry.route.skin ?? ''}`}
        data-closing={closing}
        tabIndex={-1}
      >
        {content}
        <SnackBars page={element} />
      </div>
    </PageContext.Provider>
  )
}

/**
 * The CSS property that hides a covered page from view and input, but keeps its state. `visibility` is the fallback for
 * older browsers. It is slower, as it restyles all elements of the page.
 */
const HIDING_PROPERTY = CSS.supports('content-visibility', 'hidden') ? 'contentVisibility' : 'visibility'

/**
 * Positions the page, depending on how far it and the page above it have slid in. The styles are set one by one:
 * replacing the whole `style` attribute would take the browser twice as long in each frame.
 */
function positionPage(
  pageElement: HTMLElement,
  stack: Stack,
  entry: Entry,
  areFlightsStarted: ReadonlySignal<boolean>,
) {
  const { style } = pageElement
  const ownPosition = positionOf(entry)
  let forward = 1
  return effect(() => {
    const entries = stack.entries.value
    const above = entries.slice(entries.indexOf(entry) + 1).filter((other) => !other.route.overlay)
    const covered = above.some((other) => other.transition.progress.value === 1 && !other.closing.value)
    style[HIDING_PROPERTY] = covered ? 'hidden' : ''
    const position = covered ? 1 : ownPosition()
    const pageAbove = above[0]
    const positionAbove = !covered && pageAbove && slides(pageAbove) ? positionOf(pageAbove)() : 0
    const isHidden = entry.route.animation === 'none' && areFlightsStarted.value && !above.length
    style.pointerEvents = isHidden ? 'none' : ''
    style.opacity = isHidden
      ? '0'
      : entry.route.animation !== 'none' && !slides(entry) && position < 1
        ? `${position}`
        : ''
    const offset = (slides(entry) ? 1 - position : 0) - positionAbove * PARALLAX
    if (offset && !style.transform) forward = pageElement.matches(':dir(rtl)') ? -1 : 1
    style.willChange = offset ? 'transform' : ''
    style.boxShadow = offset ? '0 0 24px #0003' : ''
    style.transform = offset ? `translateX(${(forward * offset * 100).toFixed(3)}%)` : ''
  })
}

/** Whether the page slides. With reduced motion it fades instead, unless a finger moves it. */
const slides = ({ route, isDragged }: Entry) =>
  route.animation === 'slide' && (isDragged || !reducedMotion.matches)

const positions = new WeakMap<Entry, () => number>()

/**
 * Returns a function that computes the page's position, from 0 (off-screen) to 1 (fully open). After a tap, the page
 * starts fast and slows down, whether it opens or closes. While it is dragged, it stays exactly under the finger.
 */
function positionOf(entry: Entry) {
  let position = positions.get(entry)
  if (!position) {
    let slidesOut = false
    position = () => {
      const progress = entry.transition.progress.value
      if (progress === 0 || progress === 1) slidesOut = progress === 1
      if (entry.isDragged || entry.route.animation === 'none') return progress
      return slidesOut ? 1 - easeOutPage(1 - progress) : easeOutPage(progress)
    }
    positions.set(entry, position)
  }
  return position
}

const easeOutPage = cubic(0.32, 0.72, 0, 1)
