import type { ComponentChildren } from 'preact'

/** What there is to pay, and the button that leads on. */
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
