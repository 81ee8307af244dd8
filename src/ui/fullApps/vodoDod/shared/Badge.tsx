interface BadgeProps {
  text: string
  /** Classes of the base, whose edge shows below the coloured face. */
  class?: string
  color: string
}

/** A small slab with a count, such as "1/10". It can't be pressed. */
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
