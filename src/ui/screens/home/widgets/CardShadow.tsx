/** A soft shadow below the middle of a card: the `box-shadow` of an otherwise invisible element. */
export function CardShadow({ class: className }: { class: string }) {
  return <div class={`absolute inset-x-[6%] top-0 rounded-b-[44.6vw] ${className}`} />
}
