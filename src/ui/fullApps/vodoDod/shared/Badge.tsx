interface BadgeProps {
  text: string
  /** Its base. */
  class?: string
  color: string
}

/** A count in a small slab that can't be pressed. */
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
