import type { ComponentChildren } from 'preact'

interface IconButtonProps {
  /** What it does, in plain words: "Back", "Cart". */
  label: string
  onTap?: () => void
  /** The finger is down; time to fetch what the tap will need. */
  onPress?: () => void
  disabled?: boolean
  /** The field that it belongs to keeps the focus, and with it the phone's keyboard. */
  leavesFocus?: boolean
  children: ComponentChildren
  class?: string
}

/** A round touch area of 48 around an icon. */
export function IconButton({
  label,
  onTap,
  onPress,
  disabled,
  leavesFocus,
  children,
  class: className = '',
}: IconButtonProps) {
  return (
    <button
      type="button"
      aria-label={label}
      disabled={disabled}
      class={`ink inline-flex size-48 shrink-0 items-center justify-center rounded-full text-24 disabled:opacity-25 ${className}`}
      onPointerDown={onPress}
      onMouseDown={(event) => leavesFocus && event.preventDefault()}
      onClick={(event) => {
        event.stopPropagation()
        onTap?.()
      }}
    >
      {children}
    </button>
  )
}
