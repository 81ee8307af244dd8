import type { ComponentChildren } from 'preact'

/** A shadow in the colours of its box's gradient. The lengths are those of a CSS `box-shadow`, in px. */
interface Shadow {
  x?: number
  y?: number
  blur: number
  spread?: number
  opacity?: number
}

interface GradientShadowProps {
  /** The gradient's colours, from left to right. */
  colors: readonly [string, string]
  radius?: number
  shadows?: readonly Shadow[]
  /** Classes that set the size of the box. */
  class?: string
  children?: ComponentChildren
}

/** A box that is filled with a gradient and glows in the same colours. */
export function GradientShadow({
  colors: [left, right],
  radius = 0,
  shadows = [{ blur: 30, spread: 15 }],
  class: className = '',
  children,
}: GradientShadowProps) {
  return (
    <div class={`relative isolate ${className}`}>
      {shadows.map(({ x = 0, y = 0, blur, spread = 0, opacity = 1 }) => (
        <span
          key={`${x} ${y} ${blur} ${spread}`}
          class="absolute -z-1"
          // The shadow's gradient is offset, so that its colours line up with those of the box wherever the shadow is.
          style={`
          inset: ${y - spread}px ${-x - spread}px ${-y - spread}px ${x - spread}px;
          border-radius: ${radius && radius + spread}px;
          background: linear-gradient(to right, ${left} ${spread - x}px, ${right} calc(100% - ${spread + x}px));
          filter: blur(${blur * 0.6}px);
          opacity: ${opacity}`}
        />
      ))}
      <span
        class="absolute inset-0 -z-1"
        style={`border-radius:${radius}px;background:linear-gradient(to right,${left},${right})`}
      />
      {children}
    </div>
  )
}
