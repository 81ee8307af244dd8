import { type ReadonlySignal, useComputed } from '@preact/signals'
import { PercentRing } from '@/toolkit/controls/percent'

interface CountdownRingProps {
  /** The seconds left, from `seconds` (full) down to 0 (empty). */
  left: ReadonlySignal<number>
  seconds: number
  /** Sets the size and, as text colour, the colour of the filled part. */
  class: string
  restClass: string
  textClass: string
}

export function CountdownRing({ left, seconds, textClass, ...looks }: CountdownRingProps) {
  const percent = useComputed(() => left.value / (seconds || 1))
  const secondsLeft = useComputed(() => `${Math.floor(left.value)}`)
  return (
    <PercentRing progress={percent} label="Time left" text={secondsLeft} thickness={15} {...looks}>
      <span class={`font-bold text-black ${textClass}`}>{secondsLeft}</span>
    </PercentRing>
  )
}
