import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { imagePath } from '../news/News'

/** One of the app's own icons, in the text's colour. */
export function Icon({ name, class: className = 'size-20' }: { name: string; class?: string }) {
  return <TintedIcon src={`${imagePath}svg/${name}`} class={className} />
}

interface IconTapProps {
  icon: string
  /** Read aloud. */
  label: string
  /** Without it the button only answers the finger. */
  onTap?: () => void
  class?: string
  iconClass?: string
}

/** An icon to tap. The finger may come down a little beside it. */
export function IconTap({ icon, label, onTap, class: className = '', iconClass }: IconTapProps) {
  return (
    <button
      type="button"
      aria-label={label}
      class={`dims flex shrink-0 items-center justify-center ${className}`}
      onClick={onTap}
    >
      <span class="relative flex reach-10">
        <Icon name={icon} class={iconClass} />
      </span>
    </button>
  )
}
