import { type ReadonlySignal, useComputed, useSignal } from '@preact/signals'
import type { RefObject } from 'preact'
import { useEffect, useLayoutEffect, useRef } from 'preact/hooks'
import { useAnimatedPosition } from '@/toolkit/controls/animatedPosition'
import { screenSize } from '@/toolkit/device/screen'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeIn, easeOutQuart, mix, part } from '@/toolkit/motion/curves'
import { useWait } from '@/toolkit/motion/wait'
import { useDrag } from '@/toolkit/touch/drag'
import { boundsIn, clampTo, type Margins, MINI_WIDTH, miniHeight, releaseTarget } from './miniPlayer'
import { useOverlayHandler } from './OverlayHandlerProvider'

const CORNER = 10

/**
 * Animates the video between full size and the mini player, and lets the user drag the mini player. Sizes are animated
 * with `scale()`, because changing `width` and `height` would cause a new layout in every frame.
 */
export function useFloating(
  box: RefObject<HTMLElement | null>,
  videoRect: ReadonlySignal<{ width: number; left: number }>,
  aspectRatio: ReadonlySignal<number>,
) {
  const handler = useOverlayHandler()
  const height = useComputed(() => miniHeight(aspectRatio.value))
  const margins = useMargins(box)
  const bounds = useComputed(() => boundsIn(screenSize.value, height.value, margins.value))

  /** The position changes faster than the size: the player reaches its corner before it has shrunk. */
  const position = useAnimation(150)
  const size = useAnimation(250)
  const closing = useAnimation(180)
  const raised = useAnimation(250)
  const x = useAnimatedPosition()
  const y = useAnimatedPosition()
  const miniPosition = useComputed(() => clampTo({ x: x.position.value, y: y.position.value }, bounds.value))

  const wait = useWait()
  const shrink = async () => {
    await wait(100)
    if (!handler.inPipMode.peek()) return
    x.setPosition(bounds.peek().right)
    y.setPosition(bounds.peek().bottom)
    position.forward()
    size.forward()
  }
  const grow = () => {
    position.reverse()
    size.reverse()
  }
  useEffect(() => handler.inPipMode.subscribe((isMini) => void (isMini ? shrink() : grow())), [])
  useEffect(() => handler.isRaised.subscribe((up) => void (up ? raised.forward() : raised.reverse())), [])

  const dragStart = useRef({ x: 0, y: 0 })
  useDrag(box, {
    axis: 'both',
    // At full size, the video only responds to a fling to the left, which closes it. So ignore vertical drags.
    shouldStart: (pull) => handler.inPipMode.peek() || Math.abs(pull.x) > Math.abs(pull.y),
    onStart() {
      dragStart.current = miniPosition.peek()
    },
    onMove(pull) {
      if (size.progress.peek() < 1) return
      x.setPosition(dragStart.current.x + pull.x)
      y.setPosition(dragStart.current.y + pull.y)
    },
    async onEnd({ speedX, speedY }) {
      const target = releaseTarget(miniPosition.peek(), { x: speedX, y: speedY }, bounds.peek())
      if (target === 'offscreen') {
        await closing.forward()
        handler.removeOverlay()
      } else if (size.progress.peek() === 1) {
        x.setPosition(miniPosition.peek().x)
        y.setPosition(miniPosition.peek().y)
        x.animateTo(target.x, 350, easeOutQuart)
        y.animateTo(target.y, 350, easeOutQuart)
      }
    },
  })

  const section = useComputed(() => {
    const left = miniPosition.value.x * position.progress.value
    const width = mix(screenSize.value.width, MINI_WIDTH, size.progress.value)
    const exitDistance = easeIn(closing.progress.value) * (left + width + 20)
    const top = mix(miniPosition.value.y, bounds.value.top, easeOutQuart(raised.progress.value))
    return `transform:translate(${left - exitDistance}px,${top * position.progress.value}px)`
  })
  const background = useComputed(() => {
    const s = size.progress.value
    const scaleX = mix(1, MINI_WIDTH / screenSize.value.width, s)
    const scaleY = mix(1, height.value / screenSize.value.height, s)
    const corner = CORNER * s
    return `transform:scale(${scaleX},${scaleY});border-radius:${corner / scaleX}px/${corner / scaleY}px`
  })
  const video = useComputed(() => {
    const s = size.progress.value
    const scale = mix(1, MINI_WIDTH / videoRect.value.width, s)
    const corner = (CORNER * s) / scale
    return `top:calc(var(--top-inset) * ${1 - s});transform:translateX(${videoRect.value.left * (1 - s)}px) scale(${scale});border-radius:${corner}px ${corner}px 0 0`
  })
  const mini = useComputed(() => `opacity:${size.progress.value}`)
  const full = useComputed(() => `opacity:${1 - part(size.progress.value, 0, 0.25)}`)
  return { height, styles: { section, background, video, mini, full } }
}

/** Returns the margins that the mini player leaves free: the padding of `box`, in px. */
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
