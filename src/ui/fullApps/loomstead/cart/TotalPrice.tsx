import type { ComponentChildren } from 'preact'

/** A bar with the total price and, as `children`, the button that opens the next page. */
export function TotalPrice({ total, children }: { total: string; children: ComponentChildren }) {
  return (
    <div class="flex min-h-[calc(100dvh/8)] shrink-0 items-center justify-between border-t border-secondary/50 px-column-20">
      <p class="text-14/20">
        Total Price:
        <strong class="block text-24/30 font-bold text-accent">{total}</strong>
      </p>
      {children}
    </div>
  )
}
