import { TintedIcon } from '@/toolkit/pictures/TintedIcon'

/** One of the app's own icons, in the colour of the text around it. */
export function DoctorIcon({ name, class: className = 'size-24' }: { name: string; class?: string }) {
  return <TintedIcon src={`assets/images/fullApps/doctorapp/${name}`} class={className} />
}

export function Star({ class: className }: { class?: string }) {
  return <DoctorIcon name="star_active.svg" class={className} />
}
