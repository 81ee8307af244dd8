import type { ComponentChildren } from 'preact'

interface MainButtonProps {
  children: ComponentChildren
  onTap?: () => void
  /** The first pictures of the page that it opens, as for `data-ahead`. */
  opens?: string
  /** Its place, width and corners. */
  class: string
}

/** The button in the brand's colours on which a page ends. */
export function MainButton({ children, onTap, opens, class: className }: MainButtonProps) {
  return (
    <button
      type="button"
      data-ahead={opens}
      class={`ink block h-[calc(100dvh/14)] min-h-44 shrink-0 button-shadow-color text-center font-heading text-18 text-white ${className}`}
      onClick={onTap}
    >
      {children}
    </button>
  )
}
