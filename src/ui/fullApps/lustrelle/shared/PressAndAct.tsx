import { useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useWait } from '@/toolkit/motion/wait'

const ANIMATION_DELAY_MS = 400

interface PressAndActProps {
  /** The accessible name of a button without text. */
  label?: string
  onPress?: () => void
  class?: string
  children: ComponentChildren
}

/**
 * A button that sinks when it is tapped, stays down for a moment, then calls `onPress` and rises again. Until then,
 * further taps are ignored.
 */
export function PressAndAct({ label, onPress, class: className = '', children }: PressAndActProps) {
  const pressed = useSignal(false)
  const wait = useWait()
  const press = async () => {
    if (pressed.value) return
    pressed.value = true
    await wait(ANIMATION_DELAY_MS)
    onPress?.()
    pressed.value = false
  }
  return (
    <button
      type="button"
      aria-label={label}
      data-pressed={pressed.value}
      class={`outer-decoration transition-shadow duration-300 data-[pressed=true]:new-inner-decoration ${className}`}
      onClick={press}
    >
      {children}
    </button>
  )
}
