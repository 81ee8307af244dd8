import { type Signal, useSignal } from '@preact/signals'
import type { ComponentType } from 'preact'
import { useRef } from 'preact/hooks'
import { arrowWay, placeAlong } from '@/toolkit/touch/direction'
import { useDrag } from '@/toolkit/touch/drag'
import StarIcon from '~icons/ic/baseline-star'

const COUNT = 5

interface StarLooks {
  /** Each star's size and the space around it. */
  starClass?: string
  /** Colour of the filled stars. */
  class?: string
  /** Colour of the empty ones. */
  emptyClass?: string
  /** What is drawn in place of a star. */
  icon?: ComponentType<{ class?: string }>
}

/** A rating to look at, exact to the fraction of a star. */
export function Stars({ rating, class: className = 'text-amber', ...looks }: StarLooks & { rating: number }) {
  return (
    <span
      class={`inline-flex ${className}`}
      role="img"
      aria-label={`${Math.min(rating, COUNT)} of ${COUNT} stars`}
    >
      <StarRow rating={rating} {...looks} />
    </span>
  )
}

interface RatingBarProps extends StarLooks {
  rating: Signal<number>
  least?: number
  /** 1 gives whole stars only. */
  step?: 0.5 | 1
  /** The same for taps, where they count otherwise than strokes. */
  tapStep?: 0.5 | 1
  /** Told once the finger has left. */
  onRate?: (rating: number) => void
}

/** The rating at the place that is touched, in steps, never below `least`. */
export const ratingAt = (place: number, count: number, least: number, step = 0.5) =>
  Math.min(count, Math.max(least, Math.ceil((place * count) / step) * step))

/** Stars to tap or to stroke. */
export function RatingBar({
  rating,
  least = 1,
  step = 0.5,
  tapStep = step,
  onRate,
  class: className = 'text-amber',
  ...looks
}: RatingBarProps) {
  const element = useRef<HTMLDivElement>(null)
  const rate = (x: number, by = step) => {
    if (element.current) rating.value = ratingAt(placeAlong(element.current, x), COUNT, least, by)
  }
  const touched = useSignal(false)
  const letGo = () => {
    touched.value = false
  }
  useDrag(element, {
    axis: 'x',
    onTouch: () => {
      touched.value = true
    },
    onMove: ({ clientX }) => rate(clientX),
    onEnd: () => {
      letGo()
      onRate?.(rating.peek())
    },
    onRelease: letGo,
  })
  const turn = (event: KeyboardEvent) => {
    const way = { ArrowUp: 1, ArrowDown: -1 }[event.key] ?? arrowWay(event)
    if (!way) return
    event.preventDefault()
    rating.value = Math.min(COUNT, Math.max(least, rating.value + way * step))
    onRate?.(rating.value)
  }
  return (
    <div
      ref={element}
      class={`inline-flex cursor-pointer rounded-full ${className} ${touched.value ? 'drop-shadow-[0_0_5px_currentColor]' : ''}`}
      role="slider"
      aria-label="Rating"
      // None may have been given yet.
      aria-valuemin={Math.min(least, rating.value)}
      aria-valuemax={COUNT}
      aria-valuenow={rating.value}
      tabIndex={0}
      onClick={(event) => {
        rate(event.clientX, tapStep)
        onRate?.(rating.peek())
      }}
      onKeyDown={turn}
    >
      <StarRow rating={rating.value} {...looks} />
    </div>
  )
}

function StarRow({
  rating,
  starClass = 'size-32',
  emptyClass = 'text-black/15',
  icon: Icon = StarIcon,
}: StarLooks & { rating: number }) {
  return Array.from({ length: COUNT }, (_, star) => {
    const empty = `${100 - Math.min(1, Math.max(0, rating - star)) * 100}%`
    return (
      <span key={star} class={`relative box-content shrink-0 ${starClass}`}>
        <Icon class={`size-full ${emptyClass}`} />
        <span class="absolute inset-0 p-[inherit]" style={`--empty:${empty}`}>
          <Icon class="size-full [clip-path:inset(0_var(--empty)_0_0)] rtl:[clip-path:inset(0_0_0_var(--empty))]" />
        </span>
      </span>
    )
  })
}
