import type { ComponentChildren } from 'preact'
import { PressButton } from '@/toolkit/controls/PressButton'

interface EaseInWidgetProps {
  onPress: () => void
  /** For a button without a text. */
  label?: string
  class?: string
  children: ComponentChildren
}

/** Shrinks deeply under a tap and springs back before it acts. */
export function EaseInWidget(props: EaseInWidgetProps) {
  return <PressButton scale={0.25} duration={200} {...props} />
}

interface EnDisButtonProps {
  onPress: () => void
  /** The label's colour: white where it leads on, dimmed where something is still missing. */
  class?: string
  children: string
}

/** A glowing plum button, 150 wide at least. */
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

/** As wide as its place, shaded from corner to corner. */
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
  /** Left out where nothing follows. */
  onTap?: () => void
  class?: string
  children: string
}

/** Submits a form, or would. */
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

/** Flat and dark, as wide as its place; `class` says how high and round it is. */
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
