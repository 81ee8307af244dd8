interface WideButtonProps {
  children: string
  onTap?: () => void
  white?: boolean
  /** Text colour of a white button, if not `text-primary`. */
  class?: string
}

/** The large button of the forms, either white or with the brand's gradient. */
export function WideButton({ children, onTap, white = false, class: className }: WideButtonProps) {
  return (
    <button
      type="button"
      class={`ink mx-20 block w-[calc(100%-40px)] rounded-10 px-10 py-15 sideways:py-10 text-center text-20/30 font-bold blushes ${white ? `bg-white ${className ?? 'text-primary'}` : 'warm text-white'}`}
      onClick={onTap}
    >
      {children}
    </button>
  )
}
