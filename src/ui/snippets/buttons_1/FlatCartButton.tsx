import type { ComponentProps } from 'preact'
import CartIcon from '~icons/ic/baseline-add-shopping-cart'

export function FlatCartButton({ children, ...props }: ComponentProps<'button'>) {
  return (
    <button
      type="button"
      class="ink flex h-[6.5dvh] min-h-41 w-[42%] items-center justify-center gap-[2vw] bg-white text-18 text-black [--ink:#9e9e9e] [--ink-opacity:0.5]"
      {...props}
    >
      {children}
      <CartIcon />
    </button>
  )
}
