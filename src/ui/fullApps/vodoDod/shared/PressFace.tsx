import { useComputed } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useRef } from 'preact/hooks'
import { heavyImpact, vibrate } from '@/toolkit/device/haptics'
import { useAnimation } from '@/toolkit/motion/animation'
import { cubic } from '@/toolkit/motion/curves'
import { followFinger } from '@/toolkit/touch/finger'

/** How far the front face of a 3D button moves when pressed: right and down. Percentages are of the face's size. */
export type PressOffset = readonly [x: string, y: string]

interface PressFaceProps {
  pressOffset: PressOffset
  /** Called after a press, once the front face has moved back. */
  onPressed?: () => void
  /** Accessible name of a button without text. */
  label?: string
  class?: string
  color: string
  children: ComponentChildren
}

const easeInQuad = cubic(0.55, 0.085, 0.68, 0.53)

/** The front face of a 3D button, which sinks in when pressed. Sliding the finger off it cancels the press. */
export function PressFace({ pressOffset: [x, y], onPressed, label, color, ...props }: PressFaceProps) {
  const animation = useAnimation(120)
  const press = useRef({ hasSlidOff: false, hasVibrated: false })
  const style = useComputed(() => {
    const depth = easeInQuad(animation.progress.value)
    const translation = depth ? `transform:translate(calc(${x} * ${depth}),calc(${y} * ${depth}))` : ''
    return `background:${color};${translation}`
  })

  const vibrateOnce = () => {
    if (press.current.hasVibrated) return
    press.current.hasVibrated = true
    heavyImpact()
    vibrate()
  }
  const startPress = (down: PointerEvent & { currentTarget: HTMLElement }) => {
    if (!down.isPrimary || down.button !== 0) return
    const face = down.currentTarget
    press.current = { hasSlidOff: false, hasVibrated: false }
    // Vibrate when the face is fully pressed, not on `pointerdown`, so that scrolling the page doesn't cause vibration.
    animation.forward().then(vibrateOnce)
    const onUp = () => {
      stopFollowing()
      animation.reverse()
    }
    const onMove = ({ clientX, clientY }: PointerEvent) => {
      const box = face.getBoundingClientRect()
      if (clientX > box.left && clientX < box.right && clientY > box.top && clientY < box.bottom) return
      press.current.hasSlidOff = true
      onUp()
    }
    const stopFollowing = followFinger(down, { onMove, onUp })
  }
  const finishPress = async (click: MouseEvent) => {
    const isKeyboardClick = click.detail === 0
    if (press.current.hasSlidOff && !isKeyboardClick) return
    vibrateOnce()
    // Play the whole release animation, even after a short tap. If a new press interrupts it, only the new press calls
    // `onPressed`.
    await animation.reverse(1)
    onPressed?.()
  }
  return (
    <button
      type="button"
      aria-label={label}
      class={props.class}
      style={style}
      onPointerDown={startPress}
      onClick={finishPress}
    >
      {props.children}
    </button>
  )
}
