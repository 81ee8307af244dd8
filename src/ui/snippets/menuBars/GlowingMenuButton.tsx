import type { ComponentProps } from 'preact'
import MenuIcon from '~icons/ic/round-menu'
import { RadiantGradientMask } from './RadiantGradientMask'

export function GlowingMenuButton(props: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      aria-label="Menu"
      class="ink flex h-[5dvh] min-h-32 w-[11vw] items-center justify-center rounded-5 bg-white shadow-[0_2px_7px_5px] shadow-primary/20 [--ink:#2196f3] [--ink-opacity:0.5]"
      {...props}
    >
      <RadiantGradientMask>
        <MenuIcon class="text-25 text-white" />
      </RadiantGradientMask>
    </button>
  )
}
