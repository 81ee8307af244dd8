import { type ReadonlySignal, type Signal, useComputed, useSignal, useSignalEffect } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useRef } from 'preact/hooks'
import { arrowWay, forwardIn, placeAlong } from '@/toolkit/touch/direction'
import { useDrag } from '@/toolkit/touch/drag'
import { moved, nextValue, readable, type Scale, thumbFor, valueAt } from './sliderValues'

export interface SliderLooks extends Partial<Scale> {
  label: string
  /** A value as it is read, and as its bubble shows it while a finger is on the slider. */
  text?: (value: number) => string
  /** Its colour is that of the chosen part, thumbs and bubbles. */
  class?: string
  trackClass?: string
  /** The colour of the part that is not chosen. */
  restClass?: string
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
  /** The finger has left, or a key has been pressed: the last change holds. */
  onRelease?: () => void
  /** How far an arrow key goes, if not to the next step. */
  keyStep?: number
  /** Lies on the track, under the chosen part. */
  children?: ComponentChildren
}

/** What every slider is made of. */
export function Thumbs({
  values,
  onChange,
  onRelease,
  min = 0,
  max = 100,
  step = 1,
  keyStep,
  label,
  text = String,
  class: className = 'text-primary',
  trackClass = 'h-4',
  restClass = 'bg-current opacity-25',
  thumbClass = 'size-20',
  bubbleClass = 'bg-current text-12',
  children,
}: ThumbsProps) {
  const scale = { min, max, step }
  const slider = useRef<HTMLDivElement>(null)
  const track = useRef<HTMLDivElement>(null)
  /** The thumb that the finger drags. */
  const held = useRef<number | undefined>(undefined)
  /** A finger is on it, or the keyboard: all its values can be read. */
  const isInUse = useSignal(false)
  const valueUnder = (x: number) => (track.current ? valueAt(placeAlong(track.current, x), scale) : min)
  const move = (thumb: number | undefined, to: number) => {
    if (thumb !== undefined) onChange(moved(values.peek(), thumb, to))
  }
  useDrag(slider, {
    axis: 'x',
    onTouch() {
      held.current = undefined
      isInUse.value = true
    },
    onMove({ clientX }) {
      const value = valueUnder(clientX)
      held.current ??= thumbFor(value, values.peek())
      move(held.current, value)
    },
    onEnd() {
      isInUse.value = false
      onRelease?.()
    },
    onRelease: () => (isInUse.value = false),
  })
  useSignalEffect(() => {
    values.value
    // Once they read what they stand for now.
    if (isInUse.value) queueMicrotask(() => placeBubbles(track.current))
  })
  const turn = (event: KeyboardEvent, thumb: number) => {
    const way = { ArrowUp: 1 as const, ArrowDown: -1 as const }[event.key] ?? arrowWay(event)
    const value = values.peek()[thumb] as number
    const next = (to: 1 | -1) =>
      keyStep ? Math.min(max, Math.max(min, value + to * keyStep)) : nextValue(value, to, scale)
    const to = { Home: min, End: max }[event.key] ?? (way ? next(way) : undefined)
    if (to === undefined) return
    event.preventDefault()
    move(thumb, to)
    onRelease?.()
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
      onClick={(event) => {
        const value = valueUnder(event.clientX)
        move(thumbFor(value, values.peek()), value)
        onRelease?.()
      }}
      onFocusIn={({ target }) => (isInUse.value = (target as Element).matches(':focus-visible'))}
      onFocusOut={() => (isInUse.value = false)}
    >
      <div ref={track} class="relative flex h-full grow items-center">
        <span class={`absolute inset-x-0 rounded-full ${restClass} ${trackClass}`} />
        {children}
        <span class={`absolute rounded-full bg-current ${trackClass}`} style={chosen} />
        {values.peek().map((_, thumb, { length }) => (
          <Thumb
            key={thumb}
            value={() => values.value[thumb] as number}
            isInUse={isInUse}
            label={length > 1 ? `${label}, ${thumb ? 'to' : 'from'}` : label}
            {...{ min, max, text, share, thumbClass, bubbleClass }}
            onKeyDown={(event) => turn(event, thumb)}
          />
        ))}
      </div>
    </div>
  )
}

interface ThumbProps
  extends Required<Pick<SliderLooks, 'min' | 'max' | 'label' | 'text' | 'thumbClass' | 'bubbleClass'>> {
  value: () => number
  isInUse: ReadonlySignal<boolean>
  /** Where a value lies on the track, in percent. */
  share: (value: number) => number
  onKeyDown: (event: KeyboardEvent) => void
}

function Thumb({
  value,
  isInUse,
  label,
  min,
  max,
  text,
  share,
  thumbClass,
  bubbleClass,
  onKeyDown,
}: ThumbProps) {
  const reading = useComputed(() => text(value()))
  return (
    <span
      role="slider"
      tabIndex={0}
      aria-label={label}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={useComputed(value)}
      aria-valuetext={reading}
      data-in-use={isInUse}
      data-keeps-edge
      class={`group absolute rounded-full bg-current -translate-x-[calc(var(--forward)*50%)] ${thumbClass}`}
      style={useComputed(() => `inset-inline-start:${share(value())}%`)}
      onKeyDown={onKeyDown}
    >
      <span
        data-bubble
        class={`pointer-events-none absolute bottom-full left-1/2 mb-8 -translate-x-1/2 scale-0 rounded-8 px-10 py-5 whitespace-nowrap transition-[scale] origin-bottom group-data-[in-use=true]:scale-100 ${bubbleClass}`}
      >
        <span class="text-white">{reading}</span>
      </span>
    </span>
  )
}

/** Each over its thumb, as far as all of them can be read there. */
function placeBubbles(track: HTMLElement | null) {
  if (!track) return
  const bubbles = [...track.querySelectorAll<HTMLElement>('[data-bubble]')]
  if (forwardIn(track) < 0) bubbles.reverse()
  const places = bubbles.map(({ parentElement }) => {
    const thumb = (parentElement as HTMLElement).getBoundingClientRect()
    return thumb.left + thumb.width / 2
  })
  const shifts = readable(
    places,
    bubbles.map((bubble) => bubble.offsetWidth),
    innerWidth,
  )
  bubbles.forEach((bubble, place) => {
    bubble.style.marginLeft = `${shifts[place]}px`
  })
}
