import { useComputed } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useController } from '@/toolkit/motion/controller'
import { easeOut, part } from '@/toolkit/motion/curves'

interface LikeButtonProps {
  label: string
  children: ComponentChildren
  /** The button's side; its bubbles fly up to twice as far. */
  size?: number
  /** Of the circle and the first half of the bubbles, and of the rest. */
  colors?: readonly [string, string]
  pressed?: boolean
  onTap: () => void
}

const BUBBLES = 7

/** A circle opens around the icon, then a ring of bubbles flies out and fades. */
const burst = (p: number) => {
  const ring = part(p, 0, 0.3, easeOut)
  const hole = part(p, 0.2, 0.5, easeOut)
  return `
    --ring: ${ring}; --hole: ${hole * 72}%; --ring-fades: ${1 - part(p, 0.4, 0.55)};
    --fly: ${part(p, 0.25, 0.9, easeOut)}; --bubble: ${part(p, 0.25, 0.35) * (1 - part(p, 0.6, 1))};
    --icon: ${p === 0 || p === 1 ? 1 : 0.2 + 0.8 * part(p, 0.25, 0.5, easeOut) + 0.25 * part(p, 0.3, 0.5) - 0.25 * part(p, 0.5, 0.7)};`
}

/** Bursts into bubbles at every tap; taps during the burst do nothing. */
export function LikeButton({
  label,
  children,
  size = 50,
  colors = ['#ff7479', '#ff74791a'],
  pressed,
  onTap,
}: LikeButtonProps) {
  const bursting = useController(1000)
  const style = useComputed(() => `${burst(bursting.progress.value)}width:${size}px;height:${size}px`)
  const tap = () => {
    if (bursting.running) return
    bursting.forward(0)
    onTap()
  }
  return (
    <button
      type="button"
      class="relative flex cursor-pointer items-center justify-center"
      style={style}
      aria-label={label}
      aria-pressed={pressed}
      onClick={tap}
    >
      <span
        class="absolute inset-[10%] scale-(--ring) rounded-full opacity-(--ring-fades)"
        style={`background:${colors[0]};mask:radial-gradient(closest-side,transparent var(--hole),#000 calc(var(--hole) + 1%))`}
      />
      {Array.from({ length: BUBBLES * 2 }, (_, bubble) => {
        const outer = bubble < BUBBLES
        const turn = ((bubble % BUBBLES) / BUBBLES) * 360 + (outer ? 0 : 14)
        const reach = size * (outer ? 0.85 : 0.68)
        return (
          <span
            key={bubble}
            class="absolute size-5 rounded-full opacity-(--bubble)"
            style={`background:${outer ? colors[0] : colors[1]};transform:rotate(${turn}deg) translateY(calc(var(--fly) * ${-reach}px)) scale(${outer ? 1 : 0.8})`}
          />
        )
      })}
      <span class="flex scale-(--icon)">{children}</span>
    </button>
  )
}
