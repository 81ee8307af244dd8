import type { Signal } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { useDrag } from '@/toolkit/touch/drag'
import StarIcon from '~icons/ic/baseline-star'

interface RatingBarProps {
  rating: Signal<number>
  count?: number
  least?: number
  /** Each star's size and the space around it. */
  starClass?: string
  /** Colour of the filled stars. */
  class?: string
}

/** Half stars, from the place that is touched; never below `least`. */
export const ratingAt = (place: number, count: number, least: number) =>
  Math.min(count, Math.max(least, Math.ceil(place * count * 2) / 2))

/** Stars to tap or to stroke. */
export function RatingBar({
  rating,
  count = 5,
  least = 1,
  starClass = 'size-32',
  class: className = 'text-amber',
}: RatingBarProps) {
  const element = useRef<HTMLDivElement>(null)
  const rate = (x: number) => {
    const box = element.current?.getBoundingClientRect()
    if (!box || !element.current) return
    const rtl = getComputedStyle(element.current).direction === 'rtl'
    const place = (rtl ? box.right - x : x - box.left) / box.width
    rating.value = ratingAt(place, count, least)
  }
  const from = useRef(0)
  useDrag(element, {
    axis: 'x',
    onMove({ x }) {
      const sign = element.current && getComputedStyle(element.current).direction === 'rtl' ? -1 : 1
      rate(from.current + sign * x)
    },
  })
  const step = (event: KeyboardEvent) => {
    const by = { ArrowUp: 0.5, ArrowRight: 0.5, ArrowDown: -0.5, ArrowLeft: -0.5 }[event.key]
    if (by) rating.value = Math.min(count, Math.max(least, rating.value + by))
  }
  return (
    <div
      ref={element}
      class={`inline-flex cursor-pointer rounded-full ${className} active:drop-shadow-[0_0_4px_currentColor]`}
      role="slider"
      aria-label="Rating"
      aria-valuemin={least}
      aria-valuemax={count}
      aria-valuenow={rating.value}
      tabIndex={0}
      onPointerDown={(event) => {
        from.current = event.clientX
      }}
      onClick={(event) => rate(event.clientX)}
      onKeyDown={step}
    >
      {Array.from({ length: count }, (_, star) => {
        const filled = Math.min(1, Math.max(0, rating.value - star)) * 100
        return (
          <span key={star} class={`relative box-content ${starClass}`}>
            <StarIcon class="size-full text-black/15" />
            <StarIcon
              class={`absolute inset-0 m-auto size-full p-[inherit] ${filled === 50 ? '[clip-path:inset(0_50%_0_0)] rtl:[clip-path:inset(0_0_0_50%)]' : ''}`}
              style={filled ? '' : 'visibility:hidden'}
            />
          </span>
        )
      })}
    </div>
  )
}
