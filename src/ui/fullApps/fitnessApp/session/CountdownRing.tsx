import { useComputed, useSignalEffect } from '@preact/signals'
import { PercentRing } from '@/toolkit/controls/percent'
import { useController } from '@/toolkit/motion/controller'
import { useOnTop } from '@/toolkit/pages/navigation'

interface CountdownRingProps {
  seconds: number
  onEnd?: () => void
  /** Its size and, as text colour, that of the ring. */
  class: string
  restClass: string
  textClass: string
}

/** Runs down from full at once, evenly, and rests at 0. It stands still while another page covers its own. */
export function CountdownRing({ seconds, onEnd, textClass, ...looks }: CountdownRingProps) {
  const run = useController(seconds * 1000)
  const isOnTop = useOnTop()
  useSignalEffect(() => {
    if (isOnTop.value) run.forward().then(onEnd)
    else run.stop()
  })
  const left = useComputed(() => 1 - run.progress.value)
  const secondsLeft = useComputed(() => Math.floor(left.value * seconds))
  return (
    <PercentRing percent={left} label="Time left" thickness={15} {...looks}>
      <span class={`font-bold text-black ${textClass}`}>{secondsLeft}</span>
    </PercentRing>
  )
}
