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
  const startPosition = useRef(0)
  const positionAt = (clientX: number) => {
    const box = wave.current?.getBoundingClientRect()
    return box ? (clientX - box.left) / box.width : 0
  }
  const seekTo = (target: number) => {
    position.value = Math.min(1, Math.max(0, target))
  }
  const toFraction = (distance: number) => distance / (wave.current?.offsetWidth || 1)
  useDrag(wave, {
    axis: 'x',
    onTouch: ({ clientX }) => {
      startPosition.current = positionAt(clientX)
    },
    onMove: ({ x }) => seekTo(startPosition.current + toFraction(x)),
  })
  const played = Math.floor(position.value * BARS)
  const keySteps = { ArrowLeft: -1 / BARS, ArrowRight: 1 / BARS }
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
      onClick={(event) => seekTo(positionAt(event.clientX))}
      onKeyDown={(event) => seekTo(position.value + (keySteps[event.key as keyof typeof keySteps] ?? 0))}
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
