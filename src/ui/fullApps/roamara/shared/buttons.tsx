import type { ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import BackIcon from '~icons/ic/sharp-arrow-back'

interface GlassButtonProps {
  label: string
  onTap: () => void
  children: ComponentChildren
}

/** A round glass button for use on top of pictures. */
export function GlassButton({ label, onTap, children }: GlassButtonProps) {
  return (
    <button
      type="button"
      aria-label={label}
      class="glass-box ink flex size-50 shrink-0 items-center justify-center rounded-full text-24 shadow-[0_1px_8px_#102a3b26]"
      onClick={onTap}
    >
      {children}
    </button>
  )
}

export function GlassBackButton() {
  const navigation = useNavigation()
  return (
    <GlassButton label="Back" onTap={() => navigation.pop()}>
      <BackIcon class="rtl:-scale-x-100" />
    </GlassButton>
  )
}

/** A bar that stays at the top while the page scrolls. Taps between its buttons reach the content behind the bar. */
export function FloatingBar({ children }: { children: ComponentChildren }) {
  return (
    <header class="sticky top-0 z-2 h-0">
      <div class="pointer-events-none flex justify-between px-10 pt-[max(25px,var(--top-inset)+5px)] *:pointer-events-auto">
        {children}
      </div>
    </header>
  )
}

interface MilkButtonProps {
  label: string
  onTap?: () => void
  children: ComponentChildren
  /** Sets the button's size. */
  class?: string
}

/** A round white button with a shadow. */
export function MilkButton({
  label,
  onTap,
  children,
  class: className = 'size-50 text-24',
}: MilkButtonProps) {
  return (
    <button
      type="button"
      aria-label={label}
      class={`ink milk flex shrink-0 items-center justify-center rounded-full shadow-[0_2px_7px_#88959d80] ${className}`}
      onClick={onTap}
    >
      {children}
    </button>
  )
}

/** One of the demo's SVG icons, in the text colour: `<Icon name="active_heart" class="size-20" />` */
export function Icon({ name, class: className }: { name: string; class: string }) {
  return <TintedIcon src={iconFile(name)} class={className} />
}

const iconFile = (name: string) => `assets/images/fullApps/roamara/svg/${name}.svg`

/** Preloads icons, so that they are there as soon as their page opens. */
export function preloadIcons(names: readonly string[]) {
  for (const name of names) new Image().src = iconFile(name)
}
