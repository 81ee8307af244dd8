import type { ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { SvgImg } from './SvgImg'

interface RoundBackBarProps {
  /** Classes that set the bar's height. */
  class?: string
  children: ComponentChildren
}

/** The light app bar of pages such as the chat: a raised, round back button, followed by the `children`. */
export function RoundBackBar({ class: className = 'h-[min(120px,25dvh)]', children }: RoundBackBarProps) {
  useStatusBar('dark', '--background')
  const navigation = useNavigation()
  return (
    <header
      class={`edge-to-edge safe-sides flex items-center gap-15 bg-background px-15 pt-[max(18px,var(--top-inset))] shadow-[0_0.75px_25px_5px_rgb(from_var(--dark-shadow)_r_g_b/0.5)] ${className}`}
    >
      <RoundButton label="Back" icon="back01" onTap={() => navigation.pop()} />
      {children}
    </header>
  )
}

interface RoundButtonProps {
  label: string
  icon: string
  onTap?: () => void
  class?: string
}

export function RoundButton({ label, icon, onTap, class: className = 'bg-background' }: RoundButtonProps) {
  return (
    <button
      type="button"
      aria-label={label}
      class={`sinks outer-circular-decoration p-15 ${className}`}
      onClick={onTap}
    >
      <SvgImg name={icon} class={`size-20 ${icon === 'back01' ? 'rtl:-scale-x-100' : ''}`} />
    </button>
  )
}
