import { Icon } from './Icon'

/** An icon on a round, light background. */
export function RoundIcon({ name, class: className }: { name: string; class: string }) {
  return (
    <span class={`flex shrink-0 items-center justify-center rounded-full ${className}`}>
      <Icon name={name} class="size-1/2" />
    </span>
  )
}
