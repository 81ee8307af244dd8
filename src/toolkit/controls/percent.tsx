import { type ReadonlySignal, useComputed, useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useEffect } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'

/** Returns a signal that is animated from 0 to `fraction`, such as 0.6 for 60 %, and again when `fraction` changes. */
export function useGrowth(fraction: number) {
  const animation = useAnimation(1000)
  const target = useSignal(fraction)
  useEffect(() => {
    target.value = fraction
    animation.forward(0)
  }, [fraction])
  return useComputed(() => target.value * animation.progress.value)
}

interface PercentProps {
  /** From 0 to 1. Pass an animation's `progress` or `useGrowth(0.6)` to animate it. */
  progress: ReadonlySignal<number>
  label: string
  /** Sets the size and, as text colour, the colour of the filled part. */
  class?: string
  /** Colour of the unfilled part. */
  restClass?: string
}

interface RingProps extends PercentProps {
  /** px */
  thickness?: number
  children?: ComponentChildren
  /** What screen readers announce instead of the percentage, if the ring shows another figure. */
  text?: ReadonlySignal<string> | string
}

const useAriaProps = ({ progress, label, text }: RingProps) => ({
  role: 'progressbar' as const,
  'aria-label': label,
  'aria-valuenow': useComputed(() => Math.round(progress.value * 100)),
  'aria-valuetext': text,
})

/** A ring around its children that fills clockwise from the top. */
export function PercentRing({ thickness = 4, children, ...props }: RingProps) {
  const { progress, class: className = 'size-60 text-primary', restClass = 'text-black/10' } = props
  const dashes = useComputed(() => `${progress.value * 100} 100`)
  // At 0, round line caps would still show as a dot.
  const lineCap = useComputed(() => (progress.value ? 'round' : 'butt'))
  const circle = {
    cx: '50%',
    cy: '50%',
    style: `r:calc(50% - ${thickness / 2}px)`,
    fill: 'none',
    stroke: 'currentColor',
    'stroke-width': thickness,
  }
  return (
    <div {...useAriaProps(props)} class={`relative flex items-center justify-center ${className}`}>
      <svg class="absolute inset-0 size-full -rotate-90" aria-hidden="true">
        <circle {...circle} class={restClass} />
        <circle {...circle} pathLength="100" stroke-dasharray={dashes} stroke-linecap={lineCap} />
      </svg>
      <div class="relative text-on-background">{children}</div>
    </div>
  )
}

/** A bar that fills from its start. */
export function PercentBar(props: PercentProps) {
  const { progress, class: className = 'h-8 rounded-4 text-primary', restClass = 'bg-black/10' } = props
  const style = useComputed(
    () => `transform:translateX(calc(var(--forward) * ${(progress.value - 1) * 100}%));border-radius:inherit`,
  )
  return (
    <div {...useAriaProps(props)} class={`overflow-hidden ${restClass} ${className}`}>
      <div class="size-full bg-current" style={style} />
    </div>
  )
}
