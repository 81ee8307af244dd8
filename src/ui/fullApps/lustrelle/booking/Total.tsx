/** The total price. It is the same whichever services are selected. */
export function Total({ class: className = '' }: { class?: string }) {
  return (
    <p class={`flex gap-8 title-small font-bold text-primary ${className}`}>
      Total: <span class="text-[#f44336]">$50.00</span>
    </p>
  )
}
