interface MainButtonProps {
  children: string
  onTap?: () => void
  class?: string
}

/** The wide green button at the end of a page. */
export function MainButton({ children, onTap, class: className = 'rounded-10' }: MainButtonProps) {
  return (
    <button
      type="button"
      class={`ink h-52 w-full shrink-0 bg-primary text-center text-18 font-medium text-white ${className}`}
      onClick={onTap}
    >
      {children}
    </button>
  )
}
