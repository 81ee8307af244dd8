import type { ComponentChildren } from 'preact'
import { usePress } from '@/toolkit/controls/PressButton'

interface ButtonClickAnimationProps {
  /** The accessible name. Left out if the card opens nothing, and only shrinks when tapped. */
  label?: string
  onPress?: () => void
  class?: string
  children: ComponentChildren
}

/**
 * A card that shrinks and springs back when tapped, then calls `onPress`. An invisible button covers the whole card, so
 * other buttons on the card need `relative z-2`.
 */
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
