import type { ComponentChildren } from 'preact'

interface MainButtonProps {
  children: ComponentChildren
  onTap?: () => void
  /** Value of `data-preload`: the first pictures of the page that the button opens. */
  preload?: string
  /** Classes that set the button's position, width and corners. */
  class: string
}

/** The main button at the end of a page, in the brand colours. */
export function MainButton({ children, onTap, preload, class: className }: MainButtonProps) {
  return (
    <button
      type="button"
      data-preload={preload}
      class={`ink block h-[calc(100dvh/14)] min-h-44 shrink-0 button-shadow-color text-center font-heading text-18 text-white ${className}`}
      onClick={onTap}
    >
      {children}
    </button>
  )
}
