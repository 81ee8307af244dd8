import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { imagePath } from '../news/News'

/** One of the app's own icons, in the text's colour. */
export function Icon({ name, class: className = 'size-20' }: { name: string; class?: string }) {
  return <TintedIcon src={`${imagePath}svg/${name}`} class={className} />
}

interface IconTapProps {
  icon: string
  /** The accessible name. */
  label: string
  /** If left out, the button only dims when pressed. */
  onTap?: () => void
  class?: string
  iconClass?: string
}

/** A button with an icon. Its touch area extends at least 10 px beyond the icon. */
export function IconTap({ icon, label, onTap, class: className = '', iconClass }: IconTapProps) {
  return (
    <button
      type="button"
      aria-label={label}
      class={`dims flex shrink-0 items-center justify-center ${className}`}
      onClick={onTap}
    >
      <span class="relative flex hit-slop-10">
        <Icon name={icon} class={iconClass} />
      </span>
    </button>
  )
}
