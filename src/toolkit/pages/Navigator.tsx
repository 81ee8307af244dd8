import { effect, type ReadonlySignal, useComputed, useSignal } from '@preact/signals'
import { useLayoutEffect, useMemo, useRef } from 'preact/hooks'
import { calm } from '@/toolkit/motion/calm'
import { cubic } from '@/toolkit/motion/curves'
import { fly, land } from './flights'
import { keepFocus } from './focus'
import { PageContext } from './navigation'
import { SnackBars } from './snackBars'
import type { Entry, Stack } from './stack'
import { useSwipeBack } from './swipeBack'

/** How far the page below moves along, as a share of its width. */
const PARALLAX = 0.3

/** Shows the pages of a stack, each a child of its own that stays alive until it is closed. */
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
  /** What flies back from a page on its way out has taken off; until then the page stays in view. */
  const airborne = useSignal(false)
  // On its way out it still catches taps: a second one must not hit what it uncovers.
  const leaving = useComputed(() => (entry.leaving.value ? '' : undefined))
  useLayoutEffect(() => {
    const frame = element.current
    if (!frame) return
    entry.frame = frame
    const unplace = entry.route.overlay ? () => {} : place(frame, stack, entry, airborne)
    const free = keepFocus(stack, entry, frame)
    if (entry.route.overlay) return free
    const below = () => frame.previousElementSibling
    fly(below(), frame, entry)
    const unsubscribe = entry.leaving.subscribe((leaving) => {
      if (!leaving) return
      // By the next frame the page below is back in view, as the tap has changed it, and its elements can be found.
      requestAnimationFrame(() => {
        fly(below(), frame, entry)
        airborne.value = true
      })
    })
    return () => {
      free()
      unplace()
      unsubscribe()
      land(entry.entrance)
    }
  }, [])
  const content = useMemo(() => entry.route.page(), [entry])
  return (
    <PageContext.Provider value={page}>
      <div
        ref={element}
        class={`${entry.route.overlay ? 'overlay' : 'page'} ${entry.route.skin ?? ''}`}
        data-leaving={leaving}
        tabIndex={-1}
      >
        {content}
        <SnackBars page={element} />
      </div>
    </PageContext.Provider>
  )
}

/** Either leaves a covered page untouched and out of reach; older browsers have to restyle all that is in it. */
const HIDING = CSS.supports('content-visibility', 'hidden') ? 'contentVisibility' : 'visibility'

/**
 * Puts the page where it stands, from how far it has come in itself and how far the next one covers it. Its style is
 * set piece by piece: a new one as a whole would cost the browser twice as much in each frame.
 */
function place(frame: HTMLElement, stack: Stack, entry: Entry, airborne: ReadonlySignal<boolean>) {
  const { style } = frame
  const ownPlace = placeOf(entry)
  let forward = 1
  return effect(() => {
    const entries = stack.entries.value
    const above = entries.slice(entries.indexOf(entry) + 1).filter((other) => !other.route.overlay)
    const covered = above.some((other) => other.entrance.progress.value === 1 && !other.leaving.value)
    style[HIDING] = covered ? 'hidden' : ''
    const here = covered ? 1 : ownPlace()
    const next = above[0]
    const pushed = !covered && next && slides(next) ? placeOf(next)() : 0
    const gone = entry.route.look === 'none' && airborne.value && !above.length
    style.pointerEvents = gone ? 'none' : ''
    style.opacity = gone ? '0' : entry.route.look !== 'none' && !slides(entry) && here < 1 ? `${here}` : ''
    const moved = (slides(entry) ? 1 - here : 0) - pushed * PARALLAX
    if (moved && !style.transform) forward = frame.matches(':dir(rtl)') ? -1 : 1
    style.willChange = moved ? 'transform' : ''
    style.boxShadow = moved ? '0 0 24px #0003' : ''
    style.transform = moved ? `translateX(${(forward * moved * 100).toFixed(3)}%)` : ''
  })
}

/** Who wants less motion sees pages fade instead, but for one that a finger moves. */
const slides = ({ route, inHand }: Entry) => route.look === 'slide' && (inHand || !calm.matches)

const places = new WeakMap<Entry, () => number>()

/** 0 outside, 1 in place. A tapped page starts fast and settles, both ways; a dragged one stays under the finger. */
function placeOf(entry: Entry) {
  let place = places.get(entry)
  if (!place) {
    let goesOut = false
    place = () => {
      const progress = entry.entrance.progress.value
      if (progress === 0 || progress === 1) goesOut = progress === 1
      if (entry.inHand || entry.route.look === 'none') return progress
      return goesOut ? 1 - easeOutPage(1 - progress) : easeOutPage(progress)
    }
    places.set(entry, place)
  }
  return place
}

const easeOutPage = cubic(0.32, 0.72, 0, 1)
