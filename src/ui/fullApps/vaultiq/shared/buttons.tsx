import type { ComponentChildren } from 'preact'
import { PressButton } from '@/toolkit/controls/PressButton'

interface EaseInWidgetProps {
  onPress: () => void
  /** Accessible name of a button without text. */
  label?: string
  class?: string
  children: ComponentChildren
}

/** A button that shrinks to a quarter of its size when tapped. `onPress` is called once it has sprung back. */
export function EaseInWidget(props: EaseInWidgetProps) {
  return <PressButton scale={0.25} duration={200} {...props} />
}

interface EnDisButtonProps {
  onPress: () => void
  /** Classes of the button, including its text colour. Some pages dim the text, but a tap always works. */
  class?: string
  children: string
}

/** A plum button with a glow around it, at least 150 px wide. */
export function EnDisButton({ onPress, class: className = 'text-white', children }: EnDisButtonProps) {
  return (
    <EaseInWidget
      onPress={onPress}
      class={`plum-gradient label-large h-55 min-w-150 rounded-15 px-20 text-center font-poppins shadow-[3px_3px_10px_#42234380,-3px_-3px_10px_#683f6a80] ${className}`}
    >
      {children}
    </EaseInWidget>
  )
}

/** A button as wide as its container, with a diagonal gradient. */
export function ButtonWithShadowNew({ onPress, children }: { onPress: () => void; children: string }) {
  return (
    <EaseInWidget
      onPress={onPress}
      class="title-medium h-55 w-full rounded-20 bg-linear-to-br from-primary to-primary-container text-center font-poppins text-white"
    >
      {children}
    </EaseInWidget>
  )
}

interface WideButtonProps {
  /** If left out, a tap does nothing. */
  onTap?: () => void
  class?: string
  children: string
}

/** The submit button of a form. In some of the demo's forms, it does nothing. */
export function GradientButton({ onTap, class: className = '', children }: WideButtonProps) {
  return (
    <button
      type="button"
      class={`ink gradient-box title-medium w-full px-10 py-10 text-center font-bold tracking-[1.65px] text-white ${className}`}
      onClick={onTap}
    >
      {children}
    </button>
  )
}

/** A flat, dark button, as wide as its container. `class` sets its height and corners. */
export function DarkButton({ onTap, class: className = '', children }: WideButtonProps) {
  return (
    <button
      type="button"
      class={`ink w-full bg-primary-container text-center font-bold text-white ${className}`}
      onClick={onTap}
    >
      {children}
    </button>
  )
}
