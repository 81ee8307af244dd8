import { TintedIcon } from '@/toolkit/pictures/TintedIcon'

/** One of the demo's own icons, in the current text colour. */
export function DoctorIcon({ name, class: className = 'size-24' }: { name: string; class?: string }) {
  return <TintedIcon src={`assets/images/fullApps/doctorapp/${name}`} class={className} />
}

interface TwoIconsProps {
  idle: string
  chosen: string
  isChosen: boolean
  class?: string
}

/** Shows one of two icons, and animates the change. Both are always rendered, so the other one is already loaded. */
export function TwoIcons({ idle, chosen, isChosen, class: className = 'size-24' }: TwoIconsProps) {
  return (
    <span class={`relative flex shrink-0 ${className}`}>
      <DoctorIcon name={idle} class={`size-full transition-opacity ${isChosen ? 'opacity-0' : ''}`} />
      <DoctorIcon
        name={chosen}
        class={`absolute size-full transition-transform duration-300 ${isChosen ? 'ease-[cubic-bezier(0.3,1.8,0.6,1)]' : 'scale-0'}`}
      />
    </span>
  )
}

export function Heart({ filled }: { filled: boolean }) {
  return <TwoIcons idle="heart.svg" chosen="heart_active.svg" isChosen={filled} class="size-20" />
}

export function Star({ class: className }: { class?: string }) {
  return <DoctorIcon name="star_active.svg" class={className} />
}
