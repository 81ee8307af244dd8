interface MainButtonProps {
  children: string
  onTap: () => void
  /** Whether the button is outlined instead of filled, for use next to a filled one. */
  outlined?: boolean
}

/** The main button on the pages of a job application. It opens the next page. */
export function MainButton({ children, onTap, outlined = false }: MainButtonProps) {
  return (
    <button
      type="button"
      class={`ink h-50 w-full rounded-10 text-center text-20 font-bold whitespace-pre ${outlined ? 'border border-primary text-primary/90' : 'bg-primary text-secondary/90'}`}
      onClick={onTap}
    >
      {children}
    </button>
  )
}
