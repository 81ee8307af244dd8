import type { ComponentProps } from 'preact'
import MenuIcon from '~icons/ic/round-menu'

export function EdgeMenuButton(props: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      aria-label="Menu"
      class="ink -ms-16 flex h-[5dvh] min-h-32 w-[15vw] items-center justify-center rounded-e-[20px] bg-linear-to-br from-primary to-primary-container text-25 text-white [--ink:#2196f3] [--ink-opacity:0.5]"
      {...props}
    >
      <MenuIcon />
    </button>
  )
}
