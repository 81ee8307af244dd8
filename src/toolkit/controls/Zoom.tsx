import { useComputed } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useEffect, useRef } from 'preact/hooks'
import { mix } from '@/toolkit/motion/curves'
import { type Pull, useDrag } from '@/toolkit/touch/drag'
import { useDoubleTap } from './zoom/doubleTap'
import { usePictureView } from './zoom/pictureView'
import { usePinch } from './zoom/pinch'
import { type Point, settled, UNZOOMED, type View, zoomed } from './zoom/view'

interface ZoomProps {
  /** The picture. Avoid `size-full object-contain`: empty space beside the picture could be dragged into view. */
  children: ComponentChildren
  label?: string
}

const DOUBLE_TAP_SCALE = 2.5
const KEY_ZOOM_FACTOR = 1.5
/** Natural logarithm of the zoom factor for 1 px of wheel movement. */
const WHEEL_ZOOM_PER_PX = 0.002
/** How far one notch of a mouse wheel scrolls, in px. */
const NOTCH_PX = 120
/** A released picture glides on by its speed times this duration. */
const MOMENTUM_MS = 200
/** The zoom is reset once less than this fraction of the box is visible. With 0, it would never be reset. */
const MIN_VISIBLE = 0.01

/**
 * A picture that is zoomed by a pinch, a double tap, the mouse wheel or the keys + and -, and then moved by one finger.
 * It fills its parent and handles every touch there, so touches on it don't scroll the page. In a `Pager`, a finger
 * that can't move the picture any further turns the page.
 */
export function Zoom({ children, label = 'Picture to zoom' }: ZoomProps) {
  const box = useRef<HTMLElement>(null)
  const { view, setView, animateTo } = usePictureView()
  const settle = (to: View) => {
    const picture = box.current?.firstElementChild?.firstElementChild as HTMLElement | null
    if (!box.current || !picture) return to
    const { offsetWidth: x, offsetHeight: y } = box.current
    return settled(to, { x, y }, { x: picture.offsetWidth, y: picture.offsetHeight })
  }
  /** Converts window coordinates to coordinates relative to the centre of the box. */
  const fromCentre = ({ x, y }: Point) => {
    const rect = box.current?.getBoundingClientRect() ?? new DOMRect()
    return { x: x - rect.left - rect.width / 2, y: y - rect.top - rect.height / 2 }
  }

  const pinchStart = useRef<{ view: View; middle: Point } | undefined>(undefined)
  usePinch(box, {
    onStart(middle) {
      pinchStart.current = { view: view.peek(), middle: fromCentre(middle) }
    },
    onMove(scale, middle) {
      const start = pinchStart.current
      if (!start) return
      const wanted = start.view.scale * scale
      setView(zoomed(start.view, wanted < 1 ? mix(1, wanted, 0.4) : wanted, start.middle, fromCentre(middle)))
    },
    onEnd() {
      pinchStart.current = undefined
      animateTo(settle(view.peek()))
    },
  })

  const lastPull = useRef({ x: 0, y: 0 })
  const movedBy = ({ x, y }: Point) => settle({ ...view.peek(), x: view.peek().x + x, y: view.peek().y + y })
  useDrag(box, {
    axis: 'both',
    shouldStart({ x, y }: Pull) {
      if (pinchStart.current) return true
      const now = view.peek()
      return Math.abs(x) > Math.abs(y) ? Math.abs(movedBy({ x, y: 0 }).x - now.x) > 1 : now.scale > 1
    },
    onStart: (pull) => {
      lastPull.current = pull
    },
    onMove(pull) {
      const step = { x: pull.x - lastPull.current.x, y: pull.y - lastPull.current.y }
      lastPull.current = pull
      if (!pinchStart.current) setView(movedBy(step))
    },
    onEnd({ speedX, speedY }) {
      if (!pinchStart.current) animateTo(movedBy({ x: speedX * MOMENTUM_MS, y: speedY * MOMENTUM_MS }))
    },
  })

  const tap = useDoubleTap((event) => {
    const point = fromCentre({ x: event.clientX, y: event.clientY })
    animateTo(view.peek().scale > 1 ? UNZOOMED : settle(zoomed(view.peek(), DOUBLE_TAP_SCALE, point)))
  })
  const zoomByWheel = (event: WheelEvent) => {
    // Unless the picture is enlarged, a horizontal swipe on a trackpad turns the pager's page, as on a touch screen.
    if (view.peek().scale === 1 && Math.abs(event.deltaX) > Math.abs(event.deltaY)) return
    event.preventDefault()
    // Browsers report a trackpad pinch as wheel events with Ctrl and small deltas, so multiply these. The limit keeps a
    // mouse wheel from zooming faster with Ctrl than without.
    const delta = event.ctrlKey ? Math.min(NOTCH_PX, Math.max(-NOTCH_PX, event.deltaY * 5)) : event.deltaY
    const factor = Math.exp(-delta * WHEEL_ZOOM_PER_PX)
    setView(
      settle(
        zoomed(view.peek(), view.peek().scale * factor, fromCentre({ x: event.clientX, y: event.clientY })),
      ),
    )
  }
  const changeByKey = (event: KeyboardEvent) => {
    const factor = { '+': KEY_ZOOM_FACTOR, '=': KEY_ZOOM_FACTOR, '-': 1 / KEY_ZOOM_FACTOR }[event.key]
    // Unless the picture is enlarged, the arrow keys turn the pager's page.
    const step =
      view.peek().scale > 1 &&
      { ArrowLeft: [80, 0], ArrowRight: [-80, 0], ArrowUp: [0, 80], ArrowDown: [0, -80] }[event.key]
    if (factor) animateTo(settle(zoomed(view.peek(), view.peek().scale * factor, { x: 0, y: 0 })))
    else if (step) animateTo(movedBy({ x: step[0] as number, y: step[1] as number }))
    else return
    event.preventDefault()
  }
  // Reset the zoom once the picture is off-screen, so that a user who turns back to it sees all of it.
  useEffect(() => {
    const observer = new IntersectionObserver(
      (entries) => {
        if ((entries.at(-1)?.intersectionRatio ?? 0) < MIN_VISIBLE) setView(UNZOOMED)
      },
      { threshold: MIN_VISIBLE },
    )
    if (box.current) observer.observe(box.current)
    return () => observer.disconnect()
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
      onWheel={zoomByWheel}
      onKeyDown={changeByKey}
    >
      <div class="flex size-full items-center justify-center" style={style}>
        {children}
      </div>
    </section>
  )
}
