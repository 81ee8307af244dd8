interface MainButtonProps {
  children: string
  onTap: () => void
  /** Only drawn round, beside one that is filled. */
  outlined?: boolean
}

/** Leads an application on from page to page. */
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
