import type { ComponentChildren } from 'preact'

/** Text filled with a CSS gradient, which runs over the width of the text itself. */
export function GradientText({ gradient, children }: { gradient: string; children: ComponentChildren }) {
  return (
    <span class="bg-clip-text text-transparent" style={`background-image:${gradient}`}>
      {children}
    </span>
  )
}
