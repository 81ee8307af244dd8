const folder = 'assets/images/fullApps/meditationApp/'

/** Shows one of the app's own icons, in its original colours. */
export function Icon({ name, class: className = 'size-20' }: { name: string; class?: string }) {
  return <img src={`${folder}${name}`} alt="" class={`shrink-0 ${className}`} />
}
