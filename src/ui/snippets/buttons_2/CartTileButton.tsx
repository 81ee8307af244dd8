import type { ComponentProps } from 'preact'
import CartIcon from '~icons/ic/baseline-add-shopping-cart'

export function CartTileButton({ children, ...props }: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      class="ink flex h-[7dvh] min-h-44 w-[50vw] items-center gap-[4vw] rounded-10 bg-linear-to-r from-[#5b9dfb] to-[#2138fe] ps-[2vw] text-18 font-semibold text-white [--ink:#9e9e9e] [--ink-opacity:0.5]"
      {...props}
    >
      <span class="flex h-[5dvh] min-h-32 w-[10vw] items-center justify-center rounded-10 bg-white/12">
        <CartIcon />
      </span>
      {children}
    </button>
  )
}
