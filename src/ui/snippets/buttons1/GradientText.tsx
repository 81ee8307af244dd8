import type { ComponentChildren } from 'preact'

/** Text filled with a CSS gradient, which runs over the width of the text itself. */
export const GradientText = ({ gradient, children }: { gradient: string; children: ComponentChildren }) => (
  <span class="bg-clip-text text-transparent" style={`background-image:${gradient}`}>
    {children}
  </span>
)
