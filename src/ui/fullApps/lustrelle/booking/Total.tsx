/** The same whatever is chosen. */
export const Total = ({ class: className = '' }: { class?: string }) => (
  <p class={`flex gap-8 title-small font-bold text-primary ${className}`}>
    Total: <span class="text-[#f44336]">$50.00</span>
  </p>
)
