interface SimpleButtonProps {
  /** Classes of the box: its size and colours. Without a `border-` colour, it has a thin blue border. */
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
