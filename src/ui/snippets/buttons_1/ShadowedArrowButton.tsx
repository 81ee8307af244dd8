import type { ComponentProps } from 'preact'
import ArrowIcon from '~icons/ic/round-arrow-forward'

export function ShadowedArrowButton({ children, ...props }: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      class="ink flex h-[6.5dvh] min-h-41 w-[42%] items-center justify-center gap-[2vw] bg-[#facc66] text-18 text-black shadow-[5px_5px_5px_3px_#facc664d] [--ink:#9e9e9e]"
      {...props}
    >
      {children}
      <ArrowIcon class="text-24 text-black/87 rtl:-scale-x-100" />
    </button>
  )
}
