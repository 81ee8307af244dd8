import { useSignal, useSignalEffect } from '@preact/signals'
import { Slider } from '@/toolkit/controls/Slider'
import { eachFrame } from '@/toolkit/motion/frames'
import { useOnTop } from '@/toolkit/pages/navigation'
import { lengthText } from '@/toolkit/texts/dates'

/** Goes along with the clip from its start; a finger moves the thumb, not the clip. */
export function CurrentDurationContainer({ seconds }: { seconds: number }) {
  const position = useSignal(0)
  const isOnTop = useOnTop()
  useSignalEffect(() => {
    if (!isOnTop.value) return
    let last: number | undefined
    const stop = eachFrame((now) => {
      position.value = Math.min(seconds, position.peek() + (now - (last ?? now)) / 1000)
      last = now
      if (position.peek() === seconds) stop()
    })
    return stop
  })
  return (
    <div data-keeps-edge>
      <Slider
        value={position}
        max={seconds || 1}
        step={0.01}
        label="Position"
        text={lengthText}
        trackClass="h-8"
        restClass="bg-white"
        bubbleClass="hidden"
      />
    </div>
  )
}
