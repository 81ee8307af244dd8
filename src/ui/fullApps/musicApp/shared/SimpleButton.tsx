interface SimpleButtonProps {
  /** Classes that set the size and colours of the visible box. Its border is blue unless they set another colour. */
  class: string
  /** If this is left out, the button is disabled, but looks the same. */
  onButtonPressed?: () => void
  children: string
}

/** A button whose touch area extends beyond its box. */
export function SimpleButton({ class: className, onButtonPressed, children }: SimpleButtonProps) {
  return (
    <button
      type="button"
      class={`p-16 sideways:py-8 ${onButtonPressed ? 'dims' : ''}`}
      disabled={!onButtonPressed}
      onClick={() => onButtonPressed?.()}
    >
      <span
        class={`flex items-center justify-center rounded-10 border border-primary text-16/19 ${className}`}
      >
        {children}
      </span>
    </button>
  )
}
