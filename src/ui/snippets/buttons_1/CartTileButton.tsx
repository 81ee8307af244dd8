import type { ComponentProps } from 'preact'
import CartIcon from '~icons/ic/baseline-add-shopping-cart'

export function CartTileButton({ children, ...props }: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      class="ink flex h-55 min-w-170 items-center justify-center gap-8 rounded-10 bg-[#6c63fd] px-16 text-16 font-semibold text-white elevation-2"
      {...props}
    >
      <span class="flex h-[5dvh] min-h-32 max-h-46 w-[10vw] items-center justify-center rounded-10 bg-[#584ff7] text-18">
        <CartIcon />
      </span>
      {children}
    </button>
  )
}
