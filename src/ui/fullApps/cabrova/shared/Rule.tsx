/** The faint line between the parts of a card. */
export function Rule({ class: className = 'mx-(--side) my-[1.3dvh]' }: { class?: string }) {
  return <hr class={`h-2 shrink-0 border-0 bg-[#707070]/15 ${className}`} />
}
