import type { ComponentChild } from 'preact'
import { useId } from 'preact/hooks'

/**
 * Fills an icon with a radial gradient of the theme's colours, which starts at its bottom right corner. The icon's own
 * colour is blended in and darkens the gradient.
 */
export function RadiantGradientMask({ children }: { children: ComponentChild }) {
  const gradient = useId()
  return (
    <span class="relative isolate">
      <svg class="absolute size-0" aria-hidden="true">
        {/* The coordinates are those of the icon's `viewBox`, which is 24 x 24. */}
        <radialGradient
          id={gradient}
          gradientUnits="userSpaceOnUse"
          cx="24"
          cy="24"
          r="12"
          spreadMethod="reflect"
        >
          <stop stop-color="var(--primary)" />
          <stop offset="1" stop-color="var(--primary-container)" stop-opacity="0.7" />
        </radialGradient>
      </svg>
      <span class="[&_path]:[fill:inherit]" style={`fill:url(#${gradient})`}>
        {children}
      </span>
      <span class="absolute inset-0 mix-blend-multiply">{children}</span>
    </span>
  )
}
