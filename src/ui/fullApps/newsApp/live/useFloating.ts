import { type ReadonlySignal, useComputed, useSignal } from '@preact/signals'
import type { RefObject } from 'preact'
import { useEffect, useLayoutEffect, useRef } from 'preact/hooks'
import { useAnimatedPosition } from '@/toolkit/controls/animatedPosition'
import { screenSize } from '@/toolkit/device/screen'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeIn, easeOutQuart, mix, part } from '@/toolkit/motion/curves'
import { useWait } from '@/toolkit/motion/wait'
import { useDrag } from '@/toolkit/touch/drag'
import { inRoom, type Margins, MINI_WIDTH, miniHeight, roomIn, thrownTo } from './miniPlayer'
import { useOverlayHandler } from './OverlayHandlerProvider'

const CORNER = 10

/**
 * Animates the video between full size and the mini player, and lets the user drag the mini player. Sizes are animated
 * with `scale()`, because changing `width` and `height` would cause a new layout in every frame.
 */
export function useFloating(
  box: RefObject<HTMLElement | null>,
  film: ReadonlySignal<{ width: number; left: number }>,
  aspectRatio: ReadonlySignal<number>,
) {
  const handler = useOverlayHandler()
  const height = useComputed(() => miniHeight(aspectRatio.value))
  const margins = useMargins(box)
  const room = useComputed(() => roomIn(screenSize.value, height.value, margins.value))

  /** The position changes faster than the size: the player reaches its corner before it has shrunk. */
  const way = useAnimation(150)
  const size = useAnimation(250)
  const gone = useAnimation(180)
  const raised = useAnimation(250)
  const x = useAnimatedPosition()
  const y = useAnimatedPosition()
  const place = useComputed(() => inRoom({ x: x.position.value, y: y.position.value }, room.value))

  const wait = useWait()
  const shrink = async () => {
    await wait(100)
    if (!handler.inPipMode.peek()) return
    x.setPosition(room.peek().right)
    y.setPosition(room.peek().bottom)
    way.forward()
    size.forward()
  }
  const grow = () => {
    way.reverse()
    size.reverse()
  }
  useEffect(() => handler.inPipMode.subscribe((isMini) => void (isMini ? shrink() : grow())), [])
  useEffect(() => handler.isRaised.subscribe((up) => void (up ? raised.forward() : raised.reverse())), [])

  const from = useRef({ x: 0, y: 0 })
  useDrag(box, {
    axis: 'both',
    // At full size, the video only responds to a fling to the left, which closes it. So ignore vertical drags.
    shouldStart: (pull) => handler.inPipMode.peek() || Math.abs(pull.x) > Math.abs(pull.y),
    onStart() {
      from.current = place.peek()
    },
    onMove(pull) {
      if (size.progress.peek() < 1) return
      x.setPosition(from.current.x + pull.x)
      y.setPosition(from.current.y + pull.y)
    },
    async onEnd({ speedX, speedY }) {
      const target = thrownTo(place.peek(), { x: speedX, y: speedY }, room.peek())
      if (target === 'away') {
        await gone.forward()
        handler.removeOverlay()
      } else if (size.progress.peek() === 1) {
        x.setPosition(place.peek().x)
        y.setPosition(place.peek().y)
        x.animateTo(target.x, 350, easeOutQuart)
        y.animateTo(target.y, 350, easeOutQuart)
      }
    },
  })

  const whole = useComputed(() => {
    const left = place.value.x * way.progress.value
    const width = mix(screenSize.value.width, MINI_WIDTH, size.progress.value)
    const out = easeIn(gone.progress.value) * (left + width + 20)
    const top = mix(place.value.y, room.value.top, easeOutQuart(raised.progress.value))
    return `transform:translate(${left - out}px,${top * way.progress.value}px)`
  })
  const paper = useComputed(() => {
    const s = size.progress.value
    const scaleX = mix(1, MINI_WIDTH / screenSize.value.width, s)
    const scaleY = mix(1, height.value / screenSize.value.height, s)
    const corner = CORNER * s
    return `transform:scale(${scaleX},${scaleY});border-radius:${corner / scaleX}px/${corner / scaleY}px`
  })
  const filmMoves = useComputed(() => {
    const s = size.progress.value
    const scale = mix(1, MINI_WIDTH / film.value.width, s)
    const corner = (CORNER * s) / scale
    return `top:calc(var(--top-inset) * ${1 - s});transform:translateX(${film.value.left * (1 - s)}px) scale(${scale});border-radius:${corner}px ${corner}px 0 0`
  })
  const mini = useComputed(() => `opacity:${size.progress.value}`)
  const full = useComputed(() => `opacity:${1 - part(size.progress.value, 0, 0.25)}`)
  return { height, moves: { whole, paper, film: filmMoves, mini, full } }
}

/** Returns the box's padding in px. The mini player stays clear of it. */
function useMargins(box: RefObject<HTMLElement | null>) {
  const margins = useSignal<Margins>({ side: 0, bottom: 0 })
  useLayoutEffect(
    () =>
      screenSize.subscribe(() => {
        if (!box.current) return
        const { paddingLeft, paddingBottom } = getComputedStyle(box.current)
        margins.value = { side: Number.parseFloat(paddingLeft), bottom: Number.parseFloat(paddingBottom) }
      }),
    [],
  )
  return margins
}
