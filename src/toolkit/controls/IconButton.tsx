import type { ComponentChildren } from 'preact'

interface IconButtonProps {
  /** The accessible name, in plain words: "Back", "Cart". */
  label: string
  onTap?: () => void
  /** Called on `pointerdown`, for example to preload what the tap will need. */
  onPressStart?: () => void
  disabled?: boolean
  /** Whether a tap leaves the focus in the text field beside the button, so that the on-screen keyboard stays open. */
  leavesFocus?: boolean
  children: ComponentChildren
  class?: string
}

/** A button with an icon, in a round touch area of 48 px. */
export function IconButton({
  label,
  onTap,
  onPressStart,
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
      onPointerDown={onPressStart}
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
