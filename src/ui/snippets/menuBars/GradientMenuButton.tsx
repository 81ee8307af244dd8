import type { ComponentProps } from 'preact'
import MenuIcon from '~icons/ic/round-menu'

export function GradientMenuButton(props: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      aria-label="Menu"
      class="ink flex h-[5dvh] min-h-32 w-[11vw] items-center justify-center rounded-5 bg-linear-to-br from-primary to-primary-container text-25 text-white [--ink:#2196f3] [--ink-opacity:0.5]"
      {...props}
    >
      <MenuIcon />
    </button>
  )
}
