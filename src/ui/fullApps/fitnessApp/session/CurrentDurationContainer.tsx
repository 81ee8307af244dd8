import { useSignal, useSignalEffect } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { Slider } from '@/toolkit/controls/Slider'
import type { Player } from '@/toolkit/media/player'
import { formatDuration } from '@/toolkit/texts/dates'

/** A progress bar that advances with the clip. Dragging its thumb doesn't seek the clip, but only shifts the bar. */
export function CurrentDurationContainer({ clip, seconds }: { clip: Player; seconds: number }) {
  const position = useSignal(0)
  const lastClipPosition = useRef(0)
  useSignalEffect(() => {
    const step = clip.position.value - lastClipPosition.current
    lastClipPosition.current += step
    position.value = Math.min(seconds, position.peek() + step)
  })
  return (
    <div data-no-swipe-back>
      <Slider
        value={position}
        max={seconds || 1}
        step={0.01}
        label="Position"
        text={formatDuration}
        trackClass="h-8"
        restClass="bg-white"
        bubbleClass="hidden"
      />
    </div>
  )
}
