import type { ComponentProps } from 'preact'
import MenuIcon from '~icons/ic/round-menu'
import { RadiantGradientMask } from './RadiantGradientMask'

export function PlainMenuButton(props: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      aria-label="Menu"
      class="ink -m-6 flex size-48 items-center justify-center rounded-full [--ink:#2196f3] [--ink-opacity:0.5]"
      {...props}
    >
      <RadiantGradientMask>
        <MenuIcon class="text-35 text-primary" />
      </RadiantGradientMask>
    </button>
  )
}
