import type { ComponentProps } from 'preact'
import ArrowIcon from '~icons/ic/round-arrow-forward'

export function ArrowDiscButton({ children, ...props }: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      class="ink flex h-[6.5dvh] min-h-41 w-[42%] items-center justify-center gap-[2vw] rounded-10 bg-[#44cc74] text-18 text-white [--ink:#339e68] [--ink-opacity:0.6]"
      {...props}
    >
      {children}
      <span class="flex size-30 items-center justify-center rounded-full bg-[#339e68] text-20">
        <ArrowIcon class="rtl:-scale-x-100" />
      </span>
    </button>
  )
}
