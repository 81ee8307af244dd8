import type { ComponentChildren } from 'preact'

interface GradientButtonProps {
  onTap?: () => void
  children: ComponentChildren
  /** Its size. */
  class: string
}

/** Raised, square, in the brand's colours. */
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
