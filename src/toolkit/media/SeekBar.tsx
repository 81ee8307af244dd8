import { useComputed, useSignal, useSignalEffect } from '@preact/signals'
import { BaseSlider, type SliderOptions } from '@/toolkit/controls/Slider'
import { eachFrame } from '@/toolkit/motion/frames'
import { formatDuration } from '@/toolkit/texts/dates'
import type { Player } from './player'
import { Waiting } from './Waiting'

/** How far an arrow key seeks. */
const KEY_SECONDS = 5

interface SeekBarProps extends Pick<SliderOptions, 'class' | 'trackClass' | 'restClass' | 'thumbClass'> {
  player: Player
  /** Classes with the colour of the buffered part. */
  bufferedClass?: string
}

/**
 * A slider for the playback position, which also shows how much has been buffered. Playback jumps to the new position
 * only when the thumb is released. While the player waits for data, a `Spinner` turns around the thumb.
 */
export function SeekBar({ player, bufferedClass = 'bg-current opacity-25', ...styles }: SeekBarProps) {
  const { position, duration, buffered } = player
  const dragged = useSignal<number | undefined>(undefined)
  const toPercent = (seconds: number) =>
    duration.value ? Math.min(100, (seconds / duration.value) * 100) : 0
  /** Rounded to milliseconds, because 20 s could otherwise become 19.999 s and be shown as "00:19". */
  const toSeconds = (percent: number) => Math.round((percent / 100) * duration.value * 1000) / 1000
  const played = useComputed(() => [dragged.value ?? toPercent(position.value)])
  const bufferedStyle = useComputed(() => `width:${toPercent(buffered.value)}%`)
  const spinnerStyle = useComputed(() => `left:${played.value[0]}%`)
  useSignalEffect(() => (player.playing.value ? eachFrame(player.read) : undefined))
  return (
    // `ltr` because time runs from left to right in every language. `data-no-swipe-back` because the start of the bar is
    // near the screen's edge, where a drag would otherwise swipe the page away.
    <div dir="ltr" data-no-swipe-back>
      <BaseSlider
        {...styles}
        values={played}
        step={0.01}
        keyStep={toPercent(KEY_SECONDS)}
        label="Position"
        text={(percent) => formatDuration(toSeconds(percent))}
        bubbleClass="hidden"
        onChange={([to]) => (dragged.value = to)}
        onRelease={() => {
          player.seek(toSeconds(dragged.peek() ?? 0))
          dragged.value = undefined
        }}
      >
        <span
          class={`absolute start-0 rounded-full ${styles.trackClass ?? 'h-4'} ${bufferedClass}`}
          style={bufferedStyle}
        />
        <span class={`absolute -translate-x-1/2 ${styles.thumbClass ?? 'size-20'}`} style={spinnerStyle}>
          <Waiting player={player} class="-inset-6" />
        </span>
      </BaseSlider>
    </div>
  )
}
