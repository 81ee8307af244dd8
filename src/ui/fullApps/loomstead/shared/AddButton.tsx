import AddIcon from '~icons/ic/round-add'

/** The button at the end of a list that opens the form for a new entry. */
export function AddButton({ children, onTap }: { children: string; onTap: () => void }) {
  return (
    <button
      type="button"
      class="ink flex h-52 w-full items-center gap-12 rounded-10 border border-secondary px-14 text-16 font-medium text-heading"
      onClick={onTap}
    >
      <span class="flex size-26 items-center justify-center rounded-full bg-secondary/50 text-18">
        <AddIcon />
      </span>
      {children}
    </button>
  )
}
