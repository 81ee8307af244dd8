import { useComputed } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeOut, part } from '@/toolkit/motion/curves'

interface LikeButtonProps {
  label: string
  children: ComponentChildren
  pressed?: boolean
  onTap: () => void
}

const BUBBLES_PER_CIRCLE = 7

/** Returns the style at progress `p`: a circle opens around the icon, then bubbles fly out and fade. */
const burstStyle = (p: number) => {
  const ring = part(p, 0, 0.3, easeOut)
  const hole = part(p, 0.2, 0.5, easeOut)
  return `
    --ring: ${ring}; --hole: ${hole * 72}%; --ring-fades: ${1 - part(p, 0.4, 0.55)};
    --fly: ${part(p, 0.25, 0.9, easeOut)}; --bubble: ${part(p, 0.25, 0.35) * (1 - part(p, 0.6, 1))};
    --icon: ${p === 0 || p === 1 ? 1 : 0.2 + 0.8 * part(p, 0.25, 0.5, easeOut) + 0.25 * part(p, 0.3, 0.5) - 0.25 * part(p, 0.5, 0.7)};`
}

/** A button that bursts into bubbles when tapped. Taps during that animation are ignored. */
export function LikeButton({ label, children, pressed, onTap }: LikeButtonProps) {
  const bursting = useAnimation(1000)
  const style = useComputed(() => burstStyle(bursting.progress.value))
  const tap = () => {
    if (bursting.running) return
    bursting.forward(0)
    onTap()
  }
  return (
    <button
      type="button"
      class="relative flex size-50 items-center justify-center"
      style={style}
      aria-label={label}
      aria-pressed={pressed}
      onClick={tap}
    >
      <span
        class="absolute inset-[10%] scale-(--ring) rounded-full bg-[#ff7479] opacity-(--ring-fades)"
        style="mask:radial-gradient(closest-side,transparent var(--hole),#000 calc(var(--hole) + 1%))"
      />
      {Array.from({ length: BUBBLES_PER_CIRCLE * 2 }, (_, bubble) => {
        const isOuter = bubble < BUBBLES_PER_CIRCLE
        const angle = ((bubble % BUBBLES_PER_CIRCLE) / BUBBLES_PER_CIRCLE) * 360 + (isOuter ? 0 : 14)
        const distance = isOuter ? 42.5 : 34
        return (
          <span
            key={bubble}
            class="absolute size-5 rounded-full opacity-(--bubble)"
            style={`background:${isOuter ? '#ff7479' : '#ff74791a'};transform:rotate(${angle}deg) translateY(calc(var(--fly) * ${-distance}px)) scale(${isOuter ? 1 : 0.8})`}
          />
        )
      })}
      <span class="flex scale-(--icon)">{children}</span>
    </button>
  )
}
