import type { ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import BackIcon from '~icons/ic/baseline-arrow-back-ios-new'

interface WideButtonProps {
  onTap: () => void
  children: ComponentChildren
  /** Its margins. */
  class?: string
}

export const WideButton = ({ onTap, children, class: className = '' }: WideButtonProps) => (
  <div class={`shrink-0 px-(--side) ${className}`}>
    <button
      type="button"
      class="ink h-[8dvh] min-h-48 w-full rounded-10 bg-primary text-center text-18 font-semibold text-on-background"
      onClick={onTap}
    >
      {children}
    </button>
  </div>
)

interface RoundButtonProps {
  label: string
  /** Without it the button is only shown. */
  onTap?: () => void
  children: ComponentChildren
  class?: string
}

export function RoundButton({ label, onTap, children, class: className = '' }: RoundButtonProps) {
  const look = `flex size-40 shrink-0 items-center justify-center rounded-full bg-on-background text-20 ${className}`
  if (!onTap)
    return (
      <span class={look} role="img" aria-label={label}>
        {children}
      </span>
    )
  return (
    <button type="button" aria-label={label} class={`ink ${look}`} onClick={onTap}>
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
