/** A shape that shows only through its shadow: a soft dark glow under the middle of a card. */
export function GlowBelow({ class: className }: { class: string }) {
  return <div class={`absolute inset-x-[6%] top-0 rounded-b-[44.6vw] ${className}`} />
}
