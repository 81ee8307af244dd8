import type { ComponentChildren } from 'preact'

/** The same in the cart, at the checkout and once it is paid. */
export const TOTAL = '$350.00'

/** What there is to pay, and the button that leads on. */
export const TotalPrice = ({ children }: { children: ComponentChildren }) => (
  <div class="flex min-h-[calc(100dvh/8)] shrink-0 items-center justify-between border-t border-secondary/50 px-column-20">
    <p class="text-14/20">
      Total Price:
      <strong class="block text-24/30 font-bold text-accent">{TOTAL}</strong>
    </p>
    {children}
  </div>
)
