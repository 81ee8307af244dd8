interface WideButtonProps {
  children: string
  onTap?: () => void
  /** Classes of the button: its margin, padding and font size. */
  class?: string
}

/** A raised plum button, as wide as its parent. */
export function WideButton({ children, onTap, class: className = 'title-large py-20' }: WideButtonProps) {
  return (
    <button
      type="button"
      class={`sinks block w-full rounded-30 bg-primary text-center font-normal tracking-[0.5px] text-white outer-decoration-service [--light-shadow:#fff] active:[--dark-shadow:#000] active:[--light-shadow:#8d3f63] ${className}`}
      onClick={onTap}
    >
      {children}
    </button>
  )
}
