interface SimpleButtonProps {
  /** Its size and colours; without a `border-` colour it has a hairline in the app's blue. */
  class: string
  /** Without it the button looks the same, and takes no tap. */
  onButtonPressed?: () => void
  children: string
}

/** The room around it is the button, too. */
export function SimpleButton({ class: className, onButtonPressed, children }: SimpleButtonProps) {
  return (
    <button
      type="button"
      class={`p-16 flat:py-8 ${onButtonPressed ? 'dims' : ''}`}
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
