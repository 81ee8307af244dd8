import type { ComponentProps } from 'preact'
import ArrowIcon from '~icons/ic/baseline-arrow-right-alt'
import { GradientShadow } from './GradientShadow'

export function GlowingArrowButton({ children, ...props }: ComponentProps<'button'>) {
  return (
    <GradientShadow
      colors={['#7762ff', '#cc6cd9']}
      radius={30}
      shadows={[{ y: 17, blur: 25 }]}
      class="h-[7dvh] min-h-44 w-[50vw]"
    >
      <button
        type="button"
        class="ink flex size-full flex-wrap place-content-center items-center gap-x-10 rounded-30 text-18 font-semibold text-white [--ink:#9e9e9e] [--ink-opacity:0.5]"
        {...props}
      >
        {children}
        <ArrowIcon class="text-24 rtl:-scale-x-100" />
      </button>
    </GradientShadow>
  )
}
