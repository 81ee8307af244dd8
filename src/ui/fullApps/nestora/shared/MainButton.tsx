import type { ComponentChildren } from 'preact'

interface MainButtonProps {
  onTap?: () => void
  children: ComponentChildren
  /** Classes that set the button's size and font size. */
  class?: string
}

/** The main button of a page or a sheet: a navy pill. */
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
