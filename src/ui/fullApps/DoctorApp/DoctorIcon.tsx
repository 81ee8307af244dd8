import { TintedIcon } from '@/toolkit/pictures/TintedIcon'

/** One of the app's own icons, in the colour of the text around it. */
export function DoctorIcon({ name, class: className = 'size-24' }: { name: string; class?: string }) {
  return <TintedIcon src={`assets/images/fullApps/doctorapp/${name}`} class={className} />
}

/** It leaps a little as it fills. */
export function Heart({ full }: { full: boolean }) {
  return (
    <span class="relative flex size-20">
      <DoctorIcon name="heart.svg" class="size-full" />
      <DoctorIcon
        name="heart_active.svg"
        class={`absolute size-full transition-transform duration-300 ease-[cubic-bezier(0.3,1.8,0.6,1)] ${full ? '' : 'scale-0'}`}
      />
    </span>
  )
}

export function Star({ class: className }: { class?: string }) {
  return <DoctorIcon name="star_active.svg" class={className} />
}
