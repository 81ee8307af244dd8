import { type ReadonlySignal, useComputed } from '@preact/signals'
import { PercentRing } from '@/toolkit/controls/percent'

interface CountdownRingProps {
  /** The seconds left. The ring is full at `seconds`, and empty at 0. */
  left: ReadonlySignal<number>
  seconds: number
  /** Classes of the ring: its size, and a text colour, which is used for the filled part. */
  class: string
  restClass: string
  textClass: string
}

export function CountdownRing({ left, seconds, textClass, ...styles }: CountdownRingProps) {
  const percent = useComputed(() => left.value / (seconds || 1))
  const secondsLeft = useComputed(() => `${Math.floor(left.value)}`)
  return (
    <PercentRing progress={percent} label="Time left" text={secondsLeft} thickness={15} {...styles}>
      <span class={`font-bold text-black ${textClass}`}>{secondsLeft}</span>
    </PercentRing>
  )
}
