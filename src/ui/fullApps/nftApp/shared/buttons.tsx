import type { ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import BackIcon from '~icons/ic/baseline-arrow-back-ios-new'

interface ButtonProps {
  /** If left out, the button is display only. */
  onTap?: () => void
  children: ComponentChildren
  class?: string
}

export function WideButton({ onTap, children, class: className = '' }: ButtonProps) {
  const buttonClass =
    'flex h-[8dvh] min-h-48 w-full items-center justify-center rounded-10 bg-primary text-18 font-semibold text-on-background'
  return (
    <div class={`shrink-0 px-(--side) ${className}`}>
      {onTap ? (
        <button type="button" class={`ink ${buttonClass}`} onClick={onTap}>
          {children}
        </button>
      ) : (
        <div class={buttonClass}>{children}</div>
      )}
    </div>
  )
}

export function RoundButton({
  label,
  onTap,
  children,
  class: className = '',
}: ButtonProps & { label: string }) {
  const buttonClass = `flex size-40 shrink-0 items-center justify-center rounded-full bg-on-background text-20 ${className}`
  if (!onTap)
    return (
      <span class={buttonClass} role="img" aria-label={label}>
        {children}
      </span>
    )
  return (
    <button type="button" aria-label={label} class={`ink ${buttonClass}`} onClick={onTap}>
      {children}
    </button>
  )
}

export function BackArrow({ class: className }: { class?: string }) {
  const navigation = useNavigation()
  return (
    <RoundButton label="Back" class={className} onTap={() => navigation.pop()}>
      <BackIcon />
    </RoundButton>
  )
}
