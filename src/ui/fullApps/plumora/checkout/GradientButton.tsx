import type { ComponentChildren } from 'preact'

interface GradientButtonProps {
  onTap?: () => void
  children: ComponentChildren
  /** Classes of the button, which set its size. */
  class: string
}

/** A raised button with square corners, in the brand's colours. */
export function GradientButton({ onTap, children, class: className }: GradientButtonProps) {
  return (
    <button
      type="button"
      class={`ink brand-gradient text-center text-white elevation-2 ${className}`}
      onClick={onTap}
    >
      {children}
    </button>
  )
}
