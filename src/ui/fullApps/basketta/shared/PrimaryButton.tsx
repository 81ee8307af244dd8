interface PrimaryButtonProps {
  children: string
  onTap?: () => void
  /** Classes that set the button's size. */
  class?: string
}

/** The wide green button for a page's main action. */
export function PrimaryButton({ children, onTap, class: className = 'h-48 w-full' }: PrimaryButtonProps) {
  return (
    <button
      type="button"
      class={`dims shrink-0 rounded-5 bg-primary text-center text-on-primary button-shadow ${className}`}
      onClick={onTap}
    >
      {children}
    </button>
  )
}

/** A `PrimaryButton` that stays in view at the bottom of a page. */
export function BottomButton({ class: className = 'py-20', ...button }: PrimaryButtonProps) {
  return (
    <div class={`px-column-20 ${className}`}>
      <div class="pb-(--bottom-inset)">
        <PrimaryButton {...button} />
      </div>
    </div>
  )
}
