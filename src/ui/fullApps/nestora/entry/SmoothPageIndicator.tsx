import { type ReadonlySignal, useComputed } from '@preact/signals'
import { DOT, type Pill, STEP, wormAt } from './worm'

interface SmoothPageIndicatorProps {
  /** The `position` of a pager: below 0 or above the last index while the user drags past the first or last page. */
  position: ReadonlySignal<number>
  count: number
}

/**
 * A dot for each page. The marker of the current page stretches from one dot to the next, like a worm. When the user
 * drags past the first or last page, the marker shrinks on that page's dot and grows on the dot at the other end.
 */
export function SmoothPageIndicator({ position, count }: SmoothPageIndicatorProps) {
  const worm = useComputed(() => wormAt(position.value, count))
  return (
    <svg
      width={STEP * (count - 1) + DOT}
      height={DOT}
      class="overflow-visible rtl:-scale-x-100"
      aria-hidden="true"
    >
      {Array.from({ length: count }, (_, index) => (
        <circle key={index} class="fill-primary" cx={index * STEP + DOT / 2} cy={DOT / 2} r={DOT / 2} />
      ))}
      <WormPart pill={() => worm.value[0]} />
      <WormPart pill={() => worm.value[1]} />
    </svg>
  )
}

const WormPart = ({ pill }: { pill: () => Pill | undefined }) => (
  <rect
    class="fill-accent"
    x={useComputed(() => pill()?.x ?? 0)}
    y={useComputed(() => (DOT - (pill()?.height ?? 0)) / 2)}
    width={useComputed(() => pill()?.width ?? 0)}
    height={useComputed(() => pill()?.height ?? 0)}
    rx={DOT / 2}
  />
)
