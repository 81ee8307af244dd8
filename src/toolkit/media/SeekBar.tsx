import { useComputed, useSignal, useSignalEffect } from '@preact/signals'
import { type SliderLooks, Thumbs } from '@/toolkit/controls/Slider'
import { eachFrame } from '@/toolkit/motion/frames'
import { lengthText } from '@/toolkit/texts/dates'
import type { Player } from './player'
import { Waiting } from './Waiting'

/** How far an arrow key goes. */
const KEY_SECONDS = 5

interface SeekBarProps extends Pick<SliderLooks, 'class' | 'trackClass' | 'restClass' | 'thumbClass'> {
  player: Player
  /** The colour of what is loaded. */
  bufferedClass?: string
}

/**
 * How much of a sound or a clip is played and loaded. The thumb follows the finger; what plays jumps once it is let go.
 * While it has to wait for more of the file, a ring turns around the thumb.
 */
export function SeekBar({ player, bufferedClass = 'bg-current opacity-25', ...looks }: SeekBarProps) {
  const { position, duration, buffered } = player
  const held = useSignal<number | undefined>(undefined)
  const percent = (seconds: number) => (duration.value ? Math.min(100, (seconds / duration.value) * 100) : 0)
  /** To the millisecond: 20 s must not come back as 19.999 and read "00:19". */
  const seconds = (part: number) => Math.round((part / 100) * duration.value * 1000) / 1000
  const played = useComputed(() => [held.value ?? percent(position.value)])
  const loaded = useComputed(() => `width:${percent(buffered.value)}%`)
  const place = useComputed(() => `left:${played.value[0]}%`)
  useSignalEffect(() => (player.playing.value ? eachFrame(player.read) : undefined))
  return (
    // Time runs from left to right in every language. Where a song begins, pages are swiped away.
    <div dir="ltr" data-keeps-edge>
      <Thumbs
        {...looks}
        values={played}
        step={0.01}
        keyStep={percent(KEY_SECONDS)}
        label="Position"
        text={(part) => lengthText(seconds(part))}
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
      </Thumbs>
    </div>
  )
}
