import type { ComponentChildren } from 'preact'

interface GradientButtonProps {
  onPress?: () => void
  children: ComponentChildren
  class?: string
}

/** The button for a page's main action. */
export function GradientButton({ onPress, children, class: className = 'h-50 w-full' }: GradientButtonProps) {
  return (
    <button
      type="button"
      class={`ink accent-gradient flex shrink-0 items-center justify-center rounded-10 text-20 text-white ${className}`}
      onClick={onPress}
    >
      {children}
    </button>
  )
}
