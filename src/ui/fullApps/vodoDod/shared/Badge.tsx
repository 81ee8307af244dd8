interface BadgeProps {
  text: string
  /** Classes of the outer box, whose background, if any, shows as an edge below the coloured box. */
  class?: string
  color: string
}

/** A small coloured box with a count, such as "1/10". */
export function Badge({ text, color, class: className = '' }: BadgeProps) {
  return (
    <div class={`h-[calc(6*var(--h))] w-[calc(15*var(--w))] shrink-0 rounded-20 pb-3 ${className}`}>
      <p
        class="app-large-text flex size-full items-center justify-center rounded-18 border border-(--outline) text-18"
        style={`background:${color}`}
      >
        {text}
      </p>
    </div>
  )
}
