import { useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { PercentRing } from '@/toolkit/controls/percent'
import { useController } from '@/toolkit/motion/controller'

interface CountdownRingProps {
  seconds: number
  onEnd?: () => void
  /** Its size and, as text colour, that of the ring. */
  class: string
  restClass: string
  textClass: string
}

/** Runs down from full at once, evenly, and rests at 0. */
export function CountdownRing({ seconds, onEnd, textClass, ...looks }: CountdownRingProps) {
  const run = useController(seconds * 1000)
  useEffect(() => {
    run.forward().then(onEnd)
  }, [])
  const left = useComputed(() => 1 - run.progress.value)
  const secondsLeft = useComputed(() => Math.floor(left.value * seconds))
  return (
    <PercentRing percent={left} label="Time left" thickness={15} {...looks}>
      <span class={`font-bold text-black ${textClass}`}>{secondsLeft}</span>
    </PercentRing>
  )
}
