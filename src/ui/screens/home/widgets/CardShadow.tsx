/** A soft shadow below the middle of a card. Only the `box-shadow` of this element can be seen. */
export function CardShadow({ class: className }: { class: string }) {
  return <div class={`absolute inset-x-[6%] top-0 rounded-b-[44.6vw] ${className}`} />
}
