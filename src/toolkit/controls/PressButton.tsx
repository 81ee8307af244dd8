import { useComputed } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useLayoutEffect } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeIn, mix } from '@/toolkit/motion/curves'

interface PressButtonProps {
  /** Called after the button has sprung back to its size: only once, however often it was tapped meanwhile. */
  onPress: () => void
  /** Scale of the pressed button, and the ms that it takes to shrink and again to spring back. */
  scale?: number
  duration?: number
  /** Accessible name of a button without text. */
  label?: string
  class?: string
  children: ComponentChildren
}

/** A button that shrinks and springs back when tapped, then calls `onPress`. When first shown, it grows to its size. */
export function PressButton({ onPress, scale, duration, label, ...props }: PressButtonProps) {
  const { press, style } = usePress(onPress, { scale, duration })
  return (
    <button type="button" aria-label={label} class={props.class} style={style} onClick={press}>
      {props.children}
    </button>
  )
}

/** The behaviour of `PressButton` for other elements, such as a card that contains buttons. */
export function usePress(onPress: () => void, { scale = 0.95, duration = 100 } = {}) {
  const pressed = useAnimation(duration, { value: 1 })
  // In a layout effect: if this animation started any later, it would cancel the press animation of a quick tap.
  useLayoutEffect(() => {
    pressed.reverse()
  }, [])
  const style = useComputed(() => {
    const depth = pressed.progress.value
    return depth ? `transform:scale(${mix(1, scale, easeIn(depth))})` : ''
  })
  const press = async () => {
    await pressed.forward()
    await pressed.reverse() // a second tap cancels these runs, so `onPress` is called for the last tap only
    onPress()
  }
  return { press, style }
}
