import type { ComponentChildren } from 'preact'
import { usePress } from '@/toolkit/controls/PressButton'

interface ButtonClickAnimationProps {
  /** What opens; a card that opens nothing only gives way to the finger. */
  label?: string
  onPress?: () => void
  class?: string
  children: ComponentChildren
}

/** A card that gives way to a tap before it acts. Its own buttons lie above it: `relative z-2`. */
export function ButtonClickAnimation({ label, onPress, ...props }: ButtonClickAnimationProps) {
  const { press, style } = usePress(() => onPress?.())
  return (
    <div class={`relative isolate ${props.class ?? ''}`} style={style}>
      <button
        type="button"
        aria-label={label}
        aria-hidden={!label}
        tabIndex={label ? 0 : -1}
        class="absolute inset-0 z-1"
        onClick={press}
      />
      {props.children}
    </div>
  )
}
