interface AppButtonProps {
  text: string
  onTap: () => void
  /** Light green, for the other way out: "Skip", "Cancel". */
  light?: boolean
  class?: string
}

/** A pill as wide as its place. On a phone held sideways it stays in reach while its place is still below. */
export function AppButton({ text, onTap, light = false, class: className = '' }: AppButtonProps) {
  return (
    <button
      type="button"
      class={`ink mx-auto block w-full max-w-480 rounded-50 px-10 py-15 text-center font-medium [--ink-opacity:0.3] [--ink:white] flat:sticky flat:bottom-0 flat:z-1 ${light ? 'bg-primary-container text-primary' : 'bg-primary text-white'} ${className}`}
      onClick={onTap}
    >
      {text}
    </button>
  )
}
