import { effect, type ReadonlySignal, useComputed, useSignal } from '@preact/signals'
import { useLayoutEffect, useMemo, useRef } from 'preact/hooks'
import { cubic } from '@/toolkit/motion/curves'
import { reducedMotion } from '@/toolkit/motion/reducedMotion'
import { fly, land } from './flights'
import { manageFocus } from './focus'
import { PageContext } from './navigation'
import { SnackBars } from './snackBars'
import type { Entry, Stack } from './stack'
import { useSwipeBack } from './swipeBack'

/** How far the page below moves along with the one above it, as a fraction of its width. */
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
  /** Whether a closing page's shared elements have started to fly back. Only then does a `look: 'none'` page vanish. */
  const airborne = useSignal(false)
  // A closing page still catches taps, so that the second tap of a double tap can't hit the page below.
  const closing = useComputed(() => (entry.closing.value ? '' : undefined))
  useLayoutEffect(() => {
    const frame = element.current
    if (!frame) return
    entry.element = frame
    const unplace = entry.route.overlay ? () => {} : place(frame, stack, entry, airborne)
    const free = manageFocus(stack, entry, frame)
    if (entry.route.overlay) return free
    const below = () => frame.previousElementSibling
    fly(below(), frame, entry)
    const unsubscribe = entry.closing.subscribe((isClosing) => {
      if (!isClosing) return
      // By the next frame, the page below is in view again and re-rendered, so its shared elements can be found.
      requestAnimationFrame(() => {
        fly(below(), frame, entry)
        airborne.value = true
      })
    })
    return () => {
      free()
      unplace()
      unsubscribe()
      land(entry.transition)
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
const HIDING = CSS.supports('content-visibility', 'hidden') ? 'contentVisibility' : 'visibility'

/**
 * Positions the page, depending on how far it and the page above it have slid in. The styles are set one by one:
 * replacing the whole `style` attribute would take the browser twice as long in each frame.
 */
function place(frame: HTMLElement, stack: Stack, entry: Entry, airborne: ReadonlySignal<boolean>) {
  const { style } = frame
  const ownPlace = placeOf(entry)
  let forward = 1
  return effect(() => {
    const entries = stack.entries.value
    const above = entries.slice(entries.indexOf(entry) + 1).filter((other) => !other.route.overlay)
    const covered = above.some((other) => other.transition.progress.value === 1 && !other.closing.value)
    style[HIDING] = covered ? 'hidden' : ''
    const here = covered ? 1 : ownPlace()
    const next = above[0]
    const pushed = !covered && next && slides(next) ? placeOf(next)() : 0
    const gone = entry.route.animation === 'none' && airborne.value && !above.length
    style.pointerEvents = gone ? 'none' : ''
    style.opacity = gone
      ? '0'
      : entry.route.animation !== 'none' && !slides(entry) && here < 1
        ? `${here}`
        : ''
    const moved = (slides(entry) ? 1 - here : 0) - pushed * PARALLAX
    if (moved && !style.transform) forward = frame.matches(':dir(rtl)') ? -1 : 1
    style.willChange = moved ? 'transform' : ''
    style.boxShadow = moved ? '0 0 24px #0003' : ''
    style.transform = moved ? `translateX(${(forward * moved * 100).toFixed(3)}%)` : ''
  })
}

/** Whether the page slides. With reduced motion it fades instead, unless a finger moves it. */
const slides = ({ route, isDragged }: Entry) =>
  route.animation === 'slide' && (isDragged || !reducedMotion.matches)

const places = new WeakMap<Entry, () => number>()

/**
 * Returns a function for the page's position: 0 is off-screen, 1 in place. After a tap, the page starts fast and slows
 * down, whether it opens or closes. While it is dragged, it stays exactly under the finger.
 */
function placeOf(entry: Entry) {
  let place = places.get(entry)
  if (!place) {
    let goesOut = false
    place = () => {
      const progress = entry.transition.progress.value
      if (progress === 0 || progress === 1) goesOut = progress === 1
      if (entry.isDragged || entry.route.animation === 'none') return progress
      return goesOut ? 1 - easeOutPage(1 - progress) : easeOutPage(progress)
    }
    places.set(entry, place)
  }
  return place
}

const easeOutPage = cubic(0.32, 0.72, 0, 1)
