import type { ComponentChildren } from 'preact'

interface MainButtonProps {
  onTap?: () => void
  children: ComponentChildren
  /** Its size, and that of its label. */
  class?: string
}

/** The navy pill that leads on. */
export function MainButton({
  onTap,
  children,
  class: className = 'h-55 w-full max-w-480 text-20',
}: MainButtonProps) {
  return (
    <button
      type="button"
      class={`ink flex items-center justify-center rounded-full bg-primary font-semibold text-white ${className}`}
      onClick={onTap}
    >
      {children}
    </button>
  )
}
