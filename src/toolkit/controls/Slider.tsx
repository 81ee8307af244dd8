import { type ReadonlySignal, type Signal, useComputed, useSignal } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { useDrag } from '@/toolkit/touch/drag'
import { moved, type Scale, thumbFor, valueAt } from './sliderValues'

interface SliderLooks extends Partial<Scale> {
  label: string
  /** A value as it is read, and as its bubble shows it while a finger is on it. */
  text?: (value: number) => string
  /** Its colour is that of the chosen part, thumbs and bubbles. */
  class?: string
  trackClass?: string
  thumbClass?: string
  /** `hidden` for none. */
  bubbleClass?: string
}

/** A value between two others, to drag or to tap. */
export function Slider({ value, ...looks }: SliderLooks & { value: Signal<number> }) {
  const values = useComputed(() => [value.value])
  return <Thumbs {...looks} values={values} onChange={([only]) => (value.value = only as number)} />
}

/** A stretch between two values; its thumbs stop at each other. */
export function RangeSlider({ range, ...looks }: SliderLooks & { range: Signal<readonly [number, number]> }) {
  return (
    <Thumbs
      {...looks}
      values={range}
      onChange={([from, to]) => (range.value = [from as number, to as number])}
    />
  )
}

interface ThumbsProps extends SliderLooks {
  values: ReadonlySignal<readonly number[]>
  onChange: (values: readonly number[]) => void
}

function Thumbs({
  values,
  onChange,
  min = 0,
  max = 100,
  step = 1,
  label,
  text = String,
  class: className = 'text-primary',
  trackClass = 'h-4',
  thumbClass = 'size-20',
  bubbleClass = 'bg-current text-12',
}: ThumbsProps) {
  const scale = { min, max, step }
  const slider = useRef<HTMLDivElement>(null)
  const track = useRef<HTMLDivElement>(null)
  /** The thumb under the finger. */
  const held = useSignal<number | undefined>(undefined)
  const from = useRef(0)
  const isRtl = () => track.current !== null && getComputedStyle(track.current).direction === 'rtl'
  const valueUnder = (x: number) => {
    const box = track.current?.getBoundingClientRect()
    if (!box) return min
    return valueAt((isRtl() ? box.right - x : x - box.left) / box.width, scale)
  }
  const move = (thumb: number, to: number) => onChange(moved(values.peek(), thumb, to))
  useDrag(slider, {
    axis: 'x',
    onMove({ x }) {
      const value = valueUnder(from.current + (isRtl() ? -x : x))
      held.value ??= thumbFor(value, values.peek())
      move(held.value, value)
    },
    onEnd() {
      held.value = undefined
    },
  })
  const turn = (event: KeyboardEvent, thumb: number) => {
    const forward = isRtl() ? -step : step
    const by = { ArrowUp: step, ArrowRight: forward, ArrowDown: -step, ArrowLeft: -forward }[event.key]
    const value = values.peek()[thumb] as number
    const to = { Home: min, End: max }[event.key] ?? (by && value + by)
    if (to === undefined) return
    event.preventDefault()
    move(thumb, Math.min(max, Math.max(min, to)))
  }
  const share = (value: number) => ((value - min) / (max - min)) * 100
  const chosen = useComputed(() => {
    const all = values.value
    const start = all.length > 1 ? share(all[0] as number) : 0
    return `inset-inline:${start}% ${100 - share(all.at(-1) as number)}%`
  })
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the thumbs take the keyboard
    // biome-ignore lint/a11y/useKeyWithClickEvents: see above
    <div
      ref={slider}
      class={`relative flex h-48 cursor-pointer items-center px-10 ${className}`}
      onPointerDown={(event) => {
        from.current = event.clientX
      }}
      onClick={(event) => {
        const value = valueUnder(event.clientX)
        move(thumbFor(value, values.peek()), value)
      }}
    >
      <div ref={track} class="relative flex h-full grow items-center">
        <span class={`absolute inset-x-0 rounded-full bg-current opacity-25 ${trackClass}`} />
        <span class={`absolute rounded-full bg-current ${trackClass}`} style={chosen} />
        {values.value.map((value, thumb) => (
          <span
            key={thumb}
            role="slider"
            tabIndex={0}
            aria-label={values.value.length > 1 ? `${label}, ${thumb ? 'to' : 'from'}` : label}
            aria-valuemin={min}
            aria-valuemax={max}
            aria-valuenow={value}
            aria-valuetext={text(value)}
            data-held={held.value === thumb}
            class={`group absolute rounded-full bg-current -translate-x-[calc(var(--forward)*50%)] ${thumbClass}`}
            style={`inset-inline-start:${share(value)}%`}
            onKeyDown={(event) => turn(event, thumb)}
          >
            <span
              class={`pointer-events-none absolute bottom-full left-1/2 mb-8 -translate-x-1/2 scale-0 rounded-8 px-10 py-5 whitespace-nowrap transition origin-bottom group-focus-visible:scale-100 group-data-[held=true]:scale-100 ${bubbleClass}`}
            >
              <span class="text-white">{text(value)}</span>
            </span>
          </span>
        ))}
      </div>
    </div>
  )
}
