interface ActionButtonProps {
  /** The accessible name, such as 'Next page'. */
  label: string
  icon: string
  onTap: () => void
  /** Classes of the button. The whole button responds to taps, not only its icon. */
  class?: string
  /** Classes that set the size of the icon. */
  iconClass: string
}

export function ActionButton({ label, icon, onTap, class: className = '', iconClass }: ActionButtonProps) {
  return (
    <button
      type="button"
      aria-label={label}
      class={`dims flex items-center justify-center ${className}`}
      onClick={onTap}
    >
      <img src={`assets/images/pagination/${icon}.svg`} alt="" class={`rtl:-scale-x-100 ${iconClass}`} />
    </button>
  )
}
