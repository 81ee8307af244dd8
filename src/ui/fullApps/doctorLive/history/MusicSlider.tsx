import type { Signal } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { useDrag } from '@/toolkit/touch/drag'

const BARS = 53

/** The waveform is the product of two sine waves, shifted by this many bars in opposite directions. */
const PHASE = 2.4

/** Returns the height of a bar, as a fraction of the slider's height. */
const barHeight = (bar: number) =>
  Math.abs(Math.sin(0.3 * bar - 0.3 * PHASE) * Math.sin(0.3 * bar + 0.3 * PHASE))

/** Shows the waveform of a recording as a row of bars. A tap or a drag changes the playback position. */
export function MusicSlider({ position }: { position: Signal<number> }) {
  const wave = useRef<HTMLDivElement>(null)
  const from = useRef(0)
  const placeOf = (clientX: number) => {
    const box = wave.current?.getBoundingClientRect()
    return box ? (clientX - box.left) / box.width : 0
  }
  const seekTo = (place: number) => {
    position.value = Math.min(1, Math.max(0, place))
  }
  const share = (pull: number) => pull / (wave.current?.offsetWidth || 1)
  useDrag(wave, {
    axis: 'x',
    onTouch: ({ clientX }) => {
      from.current = placeOf(clientX)
    },
    onMove: ({ x }) => seekTo(from.current + share(x)),
  })
  const played = Math.floor(position.value * BARS)
  const step = { ArrowLeft: -1 / BARS, ArrowRight: 1 / BARS }
  return (
    <div
      ref={wave}
      // The playback position moves from left to right, even in right-to-left languages.
      dir="ltr"
      class="flex h-50 cursor-pointer items-center"
      role="slider"
      aria-label="Played"
      aria-valuemin={0}
      aria-valuemax={BARS}
      aria-valuenow={played}
      tabIndex={0}
      onClick={(event) => seekTo(placeOf(event.clientX))}
      onKeyDown={(event) => seekTo(position.value + (step[event.key as keyof typeof step] ?? 0))}
    >
      {Array.from({ length: BARS }, (_, bar) => (
        <span key={bar} class="grow basis-0 px-[0.25vw]">
          <span
            class={`block rounded-full ${bar < played ? 'bg-[#2196f3]' : 'bg-[#bbdefb]'}`}
            style={`height:${barHeight(bar) * 50}px`}
          />
        </span>
      ))}
    </div>
  )
}
