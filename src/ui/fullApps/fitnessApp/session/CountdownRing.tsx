import { type ReadonlySignal, useComputed } from '@preact/signals'
import { PercentRing } from '@/toolkit/controls/percent'

interface CountdownRingProps {
  /** The seconds left; the ring is full at `seconds`. */
  left: ReadonlySignal<number>
  seconds: number
  /** Its size and, as text colour, that of the ring. */
  class: string
  restClass: string
  textClass: string
}

export function CountdownRing({ left, seconds, textClass, ...looks }: CountdownRingProps) {
  const percent = useComputed(() => left.value / (seconds || 1))
  const secondsLeft = useComputed(() => `${Math.floor(left.value)}`)
  return (
    <PercentRing percent={percent} label="Time left" text={secondsLeft} thickness={15} {...looks}>
      <span class={`font-bold text-black ${textClass}`}>{secondsLeft}</span>
    </PercentRing>
  )
}
