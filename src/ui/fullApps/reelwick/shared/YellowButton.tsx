import type { ComponentChildren } from 'preact'

interface YellowButtonProps {
  onTap?: () => void
  children: ComponentChildren
  /** Classes of the button, such as its width, margins and rounded corners. */
  class: string
}

export function YellowButton({ onTap, children, class: className }: YellowButtonProps) {
  return (
    <button
      type="button"
      class={`ink h-50 bg-primary px-24 text-center text-16 font-bold text-background ${className}`}
      onClick={onTap}
    >
      {children}
    </button>
  )
}
