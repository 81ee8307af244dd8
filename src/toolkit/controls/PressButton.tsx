import { useComputed } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useLayoutEffect } from 'preact/hooks'
import { useController } from '@/toolkit/motion/controller'
import { easeIn, mix } from '@/toolkit/motion/curves'

interface PressButtonProps {
  /** Happens once the button is back in its size; once, however often it is tapped meanwhile. */
  onPress: () => void
  /** How small it gets, and the time for each way. */
  scale?: number
  duration?: number
  /** For a button without a text. */
  label?: string
  class?: string
  children: ComponentChildren
}

/** Shrinks under a tap and springs back before it acts; it also grows into place when it is first shown. */
export function PressButton({ onPress, scale, duration, label, ...props }: PressButtonProps) {
  const { press, style } = usePress(onPress, { scale, duration })
  return (
    <button type="button" aria-label={label} class={props.class} style={style} onClick={press}>
      {props.children}
    </button>
  )
}

/** The same for what is more than a button, such as a card with buttons of its own. */
export function usePress(onPress: () => void, { scale = 0.95, duration = 100 } = {}) {
  const pressed = useController(duration, { value: 1 })
  // At once: begun later, it would cut short the press of a quick thumb.
  useLayoutEffect(() => {
    pressed.reverse()
  }, [])
  const style = useComputed(() => {
    const depth = pressed.progress.value
    return depth ? `transform:scale(${mix(1, scale, easeIn(depth))})` : ''
  })
  const press = async () => {
    await pressed.forward()
    await pressed.reverse() // a second tap cuts these runs short, and what waited for them never happens
    onPress()
  }
  return { press, style }
}
