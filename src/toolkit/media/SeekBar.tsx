import { useComputed, useSignal, useSignalEffect } from '@preact/signals'
import { BaseSlider, type SliderLooks } from '@/toolkit/controls/Slider'
import { eachFrame } from '@/toolkit/motion/frames'
import { formatDuration } from '@/toolkit/texts/dates'
import type { Player } from './player'
import { Waiting } from './Waiting'

/** How far an arrow key seeks. */
const KEY_SECONDS = 5

interface SeekBarProps extends Pick<SliderLooks, 'class' | 'trackClass' | 'restClass' | 'thumbClass'> {
  player: Player
  /** The colour of the buffered part. */
  bufferedClass?: string
}

/**
 * A slider for the playback position, which also shows how much has been buffered. Playback jumps to the new position
 * only when the thumb is released. While the player waits for data, a `Spinner` turns around the thumb.
 */
export function SeekBar({ player, bufferedClass = 'bg-current opacity-25', ...looks }: SeekBarProps) {
  const { position, duration, buffered } = player
  const held = useSignal<number | undefined>(undefined)
  const percent = (seconds: number) => (duration.value ? Math.min(100, (seconds / duration.value) * 100) : 0)
  /** Converts percent to seconds. Rounded to milliseconds, or 20 s could turn into 19.999 s and be shown as "00:19". */
  const seconds = (part: number) => Math.round((part / 100) * duration.value * 1000) / 1000
  const played = useComputed(() => [held.value ?? percent(position.value)])
  const loaded = useComputed(() => `width:${percent(buffered.value)}%`)
  const place = useComputed(() => `left:${played.value[0]}%`)
  useSignalEffect(() => (player.playing.value ? eachFrame(player.read) : undefined))
  return (
    // `ltr` because time runs from left to right in every language. `data-no-swipe-back` because the start of the bar is
    // near the screen's edge, where a drag would otherwise swipe the page away.
    <div dir="ltr" data-no-swipe-back>
      <BaseSlider
        {...looks}
        values={played}
        step={0.01}
        keyStep={percent(KEY_SECONDS)}
        label="Position"
        text={(part) => formatDuration(seconds(part))}
        bubbleClass="hidden"
        onChange={([to]) => (held.value = to)}
        onRelease={() => {
          player.seek(seconds(held.peek() ?? 0))
          held.value = undefined
        }}
      >
        <span
          class={`absolute start-0 rounded-full ${looks.trackClass ?? 'h-4'} ${bufferedClass}`}
          style={loaded}
        />
        <span class={`absolute -translate-x-1/2 ${looks.thumbClass ?? 'size-20'}`} style={place}>
          <Waiting player={player} class="-inset-6" />
        </span>
      </BaseSlider>
    </div>
  )
}
