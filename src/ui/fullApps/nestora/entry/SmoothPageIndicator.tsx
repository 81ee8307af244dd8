import { type ReadonlySignal, useComputed } from '@preact/signals'
import { DOT, type Pill, STEP, wormAt } from './worm'

interface SmoothPageIndicatorProps {
  /** A pager's: it also tells how far an end has been pulled beyond. */
  position: ReadonlySignal<number>
  count: number
}

/** Dots for the pages. The current one flows over to the next like a worm; pulled past an end, it grows anew there. */
export function SmoothPageIndicator({ position, count }: SmoothPageIndicatorProps) {
  const worm = useComputed(() => wormAt(position.value, count))
  return (
    <svg
      width={STEP * (count - 1) + DOT}
      height={DOT}
      class="overflow-visible rtl:-scale-x-100"
      aria-hidden="true"
    >
      {Array.from({ length: count }, (_, place) => (
        <circle key={place} class="fill-primary" cx={place * STEP + DOT / 2} cy={DOT / 2} r={DOT / 2} />
      ))}
      <Part of={() => worm.value[0]} />
      <Part of={() => worm.value[1]} />
    </svg>
  )
}

const Part = ({ of }: { of: () => Pill | undefined }) => (
  <rect
    class="fill-accent"
    x={useComputed(() => of()?.x ?? 0)}
    y={useComputed(() => (DOT - (of()?.height ?? 0)) / 2)}
    width={useComputed(() => of()?.width ?? 0)}
    height={useComputed(() => of()?.height ?? 0)}
    rx={DOT / 2}
  />
)
