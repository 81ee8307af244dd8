import { useComputed } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useLayoutEffect } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeIn, mix } from '@/toolkit/motion/curves'

interface PressButtonProps {
  /** Called after the button has sprung back to its size: only once, however often it was tapped meanwhile. */
  onPress: () => void
  /** Scale of the button while it is pressed. */
  scale?: number
  /** Duration in ms of each animation: shrinking and springing back. */
  duration?: number
  /** Accessible name of a button without text. */
  label?: string
  class?: string
  children: ComponentChildren
}

/** A button that shrinks and springs back when tapped, then calls `onPress`. On mount, it also grows to full size. */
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
  const animation = useAnimation(duration, { value: 1 })
  // Grow on mount. In `useEffect`, this could cancel the animation of a quick tap, and `onPress` wouldn't be called.
  useLayoutEffect(() => {
    animation.reverse()
  }, [])
  const style = useComputed(() => {
    const depth = animation.progress.value
    return depth ? `transform:scale(${mix(1, scale, easeIn(depth))})` : ''
  })
  const press = async () => {
    // If another tap interrupts an animation, its promise never resolves: only the last tap calls `onPress`.
    await animation.forward()
    await animation.reverse()
    onPress()
  }
  return { press, style }
}
