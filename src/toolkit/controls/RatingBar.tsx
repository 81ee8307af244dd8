import { type Signal, useSignal } from '@preact/signals'
import type { ComponentType } from 'preact'
import { useRef } from 'preact/hooks'
import { arrowDirection, fractionAlong } from '@/toolkit/touch/direction'
import { useDrag } from '@/toolkit/touch/drag'
import StarIcon from '~icons/ic/baseline-star'

const COUNT = 5

interface StarStyles {
  /** Class of each star: its size and padding. */
  starClass?: string
  /** Class with the colour of the filled stars. */
  class?: string
  /** Class with the colour of the empty stars. */
  emptyClass?: string
  /** Icon to show instead of a star. */
  icon?: ComponentType<{ class?: string }>
}

/** A read-only rating, exact to the fraction of a star. */
export function Stars({
  rating,
  class: className = 'text-amber',
  ...styles
}: StarStyles & { rating: number }) {
  return (
    <span
      class={`inline-flex ${className}`}
      role="img"
      aria-label={`${Math.min(rating, COUNT)} of ${COUNT} stars`}
    >
      <StarRow rating={rating} {...styles} />
    </span>
  )
}

interface RatingBarProps extends StarStyles {
  rating: Signal<number>
  least?: number
  /** With 1, only whole stars can be given. */
  step?: 0.5 | 1
  /** The `step` for taps, if it differs from the one for swipes. */
  tapStep?: 0.5 | 1
  /** Called with the final rating after a tap, a swipe or a key press. */
  onRate?: (rating: number) => void
}

/** Returns the rating for a touch at a `fraction` of the stars' width, rounded up to a `step` and at least `least`. */
export const ratingAt = (fraction: number, count: number, least: number, step = 0.5) =>
  Math.min(count, Math.max(least, Math.ceil((fraction * count) / step) * step))

/** A row of stars to give a rating by tapping or swiping. */
export function RatingBar({
  rating,
  least = 1,
  step = 0.5,
  tapStep = step,
  onRate,
  class: className = 'text-amber',
  ...styles
}: RatingBarProps) {
  const element = useRef<HTMLDivElement>(null)
  const setRating = (x: number, roundTo = step) => {
    if (element.current) rating.value = ratingAt(fractionAlong(element.current, x), COUNT, least, roundTo)
  }
  const isTouched = useSignal(false)
  const release = () => {
    isTouched.value = false
  }
  useDrag(element, {
    axis: 'x',
    onTouch: () => {
      isTouched.value = true
    },
    onMove: ({ clientX }) => setRating(clientX),
    onEnd: () => {
      release()
      onRate?.(rating.peek())
    },
    onNoDrag: release,
  })
  const changeByKey = (event: KeyboardEvent) => {
    const direction = { ArrowUp: 1, ArrowDown: -1 }[event.key] ?? arrowDirection(event)
    if (!direction) return
    event.preventDefault()
    rating.value = Math.min(COUNT, Math.max(least, rating.value + direction * step))
    onRate?.(rating.value)
  }
  return (
    <div
      ref={element}
      class={`inline-flex cursor-pointer rounded-full ${className} ${isTouched.value ? 'drop-shadow-[0_0_5px_currentColor]' : ''}`}
      role="slider"
      aria-label="Rating"
      // Before the user has given a rating, it may be below `least`.
      aria-valuemin={Math.min(least, rating.value)}
      aria-valuemax={COUNT}
      aria-valuenow={rating.value}
      tabIndex={0}
      onClick={(event) => {
        setRating(event.clientX, tapStep)
        onRate?.(rating.peek())
      }}
      onKeyDown={changeByKey}
    >
      <StarRow rating={rating.value} {...styles} />
    </div>
  )
}

function StarRow({
  rating,
  starClass = 'size-32',
  emptyClass = 'text-black/15',
  icon: Icon = StarIcon,
}: StarStyles & { rating: number }) {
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
