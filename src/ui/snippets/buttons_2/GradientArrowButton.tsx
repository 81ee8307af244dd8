import type { ComponentProps } from 'preact'
import ArrowIcon from '~icons/ic/baseline-arrow-right-alt'

export function GradientArrowButton({ children, ...props }: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      class="ink flex h-[7dvh] min-h-44 w-[50vw] flex-wrap place-content-center items-center gap-x-10 rounded-30 bg-linear-to-r from-[#f57f22] to-[#eb430b] text-18 font-semibold text-white [--ink:#9e9e9e] [--ink-opacity:0.5]"
      {...props}
    >
      {children}
      <ArrowIcon class="text-24 rtl:-scale-x-100" />
    </button>
  )
}
