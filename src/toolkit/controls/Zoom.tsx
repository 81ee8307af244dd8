import { useComputed } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useEffect, useRef } from 'preact/hooks'
import { mix } from '@/toolkit/motion/curves'
import { type Pull, useDrag } from '@/toolkit/touch/drag'
import { useDoubleTap } from './zoom/doubleTap'
import { useGlidingView } from './zoom/glidingView'
import { usePinch } from './zoom/pinch'
import { type Point, settled, type View, WHOLE, zoomed } from './zoom/view'

interface ZoomProps {
  /** The picture. Size it with `max-h-full`, not `size-full`: empty space inside its box could be moved into view. */
  children: ComponentChildren
  label?: string
}

/** Zoom factors of a double tap and of a key press, and the exponent of the zoom factor per px of wheel movement. */
const DOUBLE_TAP = 2.5
const KEY = 1.5
const WHEEL = 0.002
/** How far one notch of a mouse wheel scrolls, in px. */
const NOTCH = 120
/** A released picture glides on by the distance that it would have moved in this time, in ms. */
const RUN_ON = 200
/** Fraction of the picture that must be on screen to count as visible. With 0, touching the edge would be enough. */
const SLIVER = 0.01

/**
 * A picture that is zoomed by a pinch, a double tap, the mouse wheel or the keys + and -, and then moved by one finger.
 * It fills its parent and handles every touch there, so touches on it don't scroll the page. In a `Pager`, a finger
 * that can't move the picture any further turns the page.
 */
export function Zoom({ children, label = 'Picture to zoom' }: ZoomProps) {
  const box = useRef<HTMLElement>(null)
  const { view, hold, glide } = useGlidingView()
  const settle = (at: View) => {
    const picture = box.current?.firstElementChild?.firstElementChild as HTMLElement | null
    if (!box.current || !picture) return at
    const { offsetWidth: x, offsetHeight: y } = box.current
    return settled(at, { x, y }, { x: picture.offsetWidth, y: picture.offsetHeight })
  }
  /** Converts window coordinates to coordinates relative to the centre of the box. */
  const inside = ({ x, y }: Point) => {
    const area = box.current?.getBoundingClientRect() ?? new DOMRect()
    return { x: x - area.left - area.width / 2, y: y - area.top - area.height / 2 }
  }

  const pinched = useRef<{ view: View; middle: Point } | undefined>(undefined)
  usePinch(box, {
    onStart(middle) {
      pinched.current = { view: view.peek(), middle: inside(middle) }
    },
    onMove(spread, middle) {
      const start = pinched.current
      if (!start) return
      const wanted = start.view.scale * spread
      hold(zoomed(start.view, wanted < 1 ? mix(1, wanted, 0.4) : wanted, start.middle, inside(middle)))
    },
    onEnd() {
      pinched.current = undefined
      glide(settle(view.peek()))
    },
  })

  const last = useRef({ x: 0, y: 0 })
  const moved = ({ x, y }: Point) => settle({ ...view.peek(), x: view.peek().x + x, y: view.peek().y + y })
  useDrag(box, {
    axis: 'both',
    shouldStart({ x, y }: Pull) {
      if (pinched.current) return true
      const now = view.peek()
      return Math.abs(x) > Math.abs(y) ? Math.abs(moved({ x, y: 0 }).x - now.x) > 1 : now.scale > 1
    },
    onStart: (pull) => {
      last.current = pull
    },
    onMove(pull) {
      const by = { x: pull.x - last.current.x, y: pull.y - last.current.y }
      last.current = pull
      if (!pinched.current) hold(moved(by))
    },
    onEnd({ speedX, speedY }) {
      if (!pinched.current) glide(moved({ x: speedX * RUN_ON, y: speedY * RUN_ON }))
    },
  })

  const tap = useDoubleTap((event) => {
    const at = inside({ x: event.clientX, y: event.clientY })
    glide(view.peek().scale > 1 ? WHOLE : settle(zoomed(view.peek(), DOUBLE_TAP, at)))
  })
  const turnWheel = (event: WheelEvent) => {
    // Unless the picture is enlarged, a horizontal swipe on a trackpad turns the pager's page, as one finger does.
    if (view.peek().scale === 1 && Math.abs(event.deltaX) > Math.abs(event.deltaY)) return
    event.preventDefault()
    // Browsers report a trackpad pinch as a wheel event with Ctrl and small deltas, so these are multiplied. The limit
    // is for the wheel of a mouse, which should zoom no faster with Ctrl than without.
    const turn = event.ctrlKey ? Math.min(NOTCH, Math.max(-NOTCH, event.deltaY * 5)) : event.deltaY
    const by = Math.exp(-turn * WHEEL)
    hold(settle(zoomed(view.peek(), view.peek().scale * by, inside({ x: event.clientX, y: event.clientY }))))
  }
  const press = (event: KeyboardEvent) => {
    const by = { '+': KEY, '=': KEY, '-': 1 / KEY }[event.key]
    const step = { ArrowLeft: [80, 0], ArrowRight: [-80, 0], ArrowUp: [0, 80], ArrowDown: [0, -80] }[
      event.key
    ]
    if (by) glide(settle(zoomed(view.peek(), view.peek().scale * by, { x: 0, y: 0 })))
    else if (step) glide(moved({ x: step[0] as number, y: step[1] as number }))
    else return
    event.preventDefault()
  }
  // Reset the zoom once the picture is off-screen, so that a user who turns back to it sees all of it.
  useEffect(() => {
    const sight = new IntersectionObserver(
      (seen) => {
        if ((seen.at(-1)?.intersectionRatio ?? 0) < SLIVER) hold(WHOLE)
      },
      { threshold: SLIVER },
    )
    if (box.current) sight.observe(box.current)
    return () => sight.disconnect()
  }, [])
  const style = useComputed(() => {
    const { x, y, scale } = view.value
    return scale === 1 && !x && !y ? '' : `transform:translate(${x}px,${y}px) scale(${scale})`
  })
  return (
    // Always `ltr`, or `useDrag` would mirror the finger's movement in right-to-left layouts.
    <section
      ref={box}
      dir="ltr"
      tabIndex={0}
      aria-label={label}
      aria-keyshortcuts="+ -"
      class="relative size-full overflow-clip"
      onClick={tap}
      onWheel={turnWheel}
      onKeyDown={press}
    >
      <div class="flex size-full items-center justify-center" style={style}>
        {children}
      </div>
    </section>
  )
}
