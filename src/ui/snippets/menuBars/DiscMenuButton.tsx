import type { ComponentProps } from 'preact'
import MenuIcon from '~icons/ic/round-menu'

export function DiscMenuButton(props: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      aria-label="Menu"
      class="ink flex aspect-square h-[min(5dvh,12vw)] min-h-32 items-center justify-center rounded-full bg-linear-to-br from-primary to-primary-container text-25 text-white [--ink:#2196f3] [--ink-opacity:0.5]"
      {...props}
    >
      <MenuIcon />
    </button>
  )
}
