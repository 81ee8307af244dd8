interface ActionButtonProps {
  /** What it does, in plain words. */
  label: string
  icon: string
  onTap: () => void
  /** Size of the touch area. */
  class?: string
  /** Size of the icon. */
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
