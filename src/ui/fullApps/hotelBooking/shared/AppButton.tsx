interface AppButtonProps {
  text: string
  onTap: () => void
  /** Whether the button is light green, for secondary actions such as "Skip" and "Cancel". */
  light?: boolean
  class?: string
}

/** A wide, pill-shaped button. On a phone in landscape, it sticks to the bottom while the page is scrolled. */
export function AppButton({ text, onTap, light = false, class: className = '' }: AppButtonProps) {
  return (
    <button
      type="button"
      class={`ink mx-auto block w-full max-w-480 rounded-50 px-10 py-15 text-center font-medium [--ink-opacity:0.3] [--ink:white] sideways:sticky sideways:bottom-0 sideways:z-1 ${light ? 'bg-primary-container text-primary' : 'bg-primary text-white'} ${className}`}
      onClick={onTap}
    >
      {text}
    </button>
  )
}
