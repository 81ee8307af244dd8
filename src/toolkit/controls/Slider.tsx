import { type ReadonlySignal, type Signal, useComputed, useSignal, useSignalEffect } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useRef } from 'preact/hooks'
import { arrowDirection, directionSign, fractionAlong } from '@/toolkit/touch/direction'
import { useDrag } from '@/toolkit/touch/drag'
import { bubbleOffsets, moveThumb, nextValue, type Scale, thumbFor, valueAt } from './sliderValues'

export interface SliderOptions extends Partial<Scale> {
  label: string
  /** Formats a value for screen readers and for the bubble that is shown while the slider is in use. */
  text?: (value: number) => string
  /** Class of the slider. Its text colour is used for the selected part of the track, the thumbs and the bubbles. */
  class?: string
  trackClass?: string
  /** Class of the rest of the track: its colour. */
  restClass?: string
  thumbClass?: string
  /** Class of the bubbles that show the values; `hidden` turns them off. */
  bubbleClass?: string
}

/** A slider for one value, set by dragging or tapping. */
export function Slider({ value, ...options }: SliderOptions & { value: Signal<number> }) {
  const values = useComputed(() => [value.value])
  return <BaseSlider {...options} values={values} onChange={([only]) => (value.value = only as number)} />
}

/** A slider for a range, with two thumbs that can't pass each other. */
export function RangeSlider({
  range,
  ...options
}: SliderOptions & { range: Signal<readonly [number, number]> }) {
  return (
    <BaseSlider
      {...options}
      values={range}
      onChange={([from, to]) => (range.value = [from as number, to as number])}
    />
  )
}

interface BaseSliderProps extends SliderOptions {
  values: ReadonlySignal<readonly number[]>
  onChange: (values: readonly number[]) => void
  /** Called when the values are final: after a drag, a tap or a key press. */
  onRelease?: () => void
  /** How much an arrow key changes the value. By default, it moves to the next step. */
  keyStep?: number
  /** Shown on the track, behind its selected part. */
  children?: ComponentChildren
}

/** The base of all sliders: a track with one thumb or two. */
export function BaseSlider({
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
}: BaseSliderProps) {
  const scale = { min, max, step }
  const slider = useRef<HTMLDivElement>(null)
  const track = useRef<HTMLDivElement>(null)
  /** Index of the thumb that is being dragged. */
  const draggedThumb = useRef<number | undefined>(undefined)
  /** Whether the slider is touched or has keyboard focus. Meanwhile, bubbles show its values. */
  const isInUse = useSignal(false)
  const valueUnder = (x: number) => (track.current ? valueAt(fractionAlong(track.current, x), scale) : min)
  const move = (thumb: number | undefined, to: number) => {
    if (thumb !== undefined) onChange(moveThumb(values.peek(), thumb, to))
  }
  useDrag(slider, {
    axis: 'x',
    onTouch() {
      draggedThumb.current = undefined
      isInUse.value = true
    },
    onMove({ clientX }) {
      const value = valueUnder(clientX)
      draggedThumb.current ??= thumbFor(value, values.peek())
      move(draggedThumb.current, value)
    },
    onEnd() {
      isInUse.value = false
      onRelease?.()
    },
    onNoDrag: () => (isInUse.value = false),
  })
  useSignalEffect(() => {
    values.value
    // Wait until the bubbles contain the new text, which changes their widths.
    if (isInUse.value) queueMicrotask(() => placeBubbles(track.current))
  })
  const changeByKey = (event: KeyboardEvent, thumb: number) => {
    const direction = { ArrowUp: 1 as const, ArrowDown: -1 as const }[event.key] ?? arrowDirection(event)
    const value = values.peek()[thumb] as number
    const next = (sign: 1 | -1) =>
      keyStep ? Math.min(max, Math.max(min, value + sign * keyStep)) : nextValue(value, sign, scale)
    const target = { Home: min, End: max }[event.key] ?? (direction ? next(direction) : undefined)
    if (target === undefined) return
    event.preventDefault()
    move(thumb, target)
    onRelease?.()
  }
  const toPercent = (value: number) => ((value - min) / (max - min)) * 100
  const selectedPart = useComputed(() => {
    const all = values.value
    const start = all.length > 1 ? toPercent(all[0] as number) : 0
    return `inset-inline:${start}% ${100 - toPercent(all.at(-1) as number)}%`
  })
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the thumbs handle the keyboard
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
        <span class={`absolute rounded-full bg-current ${trackClass}`} style={selectedPart} />
        {values.peek().map((_, thumb, { length }) => (
          <Thumb
            key={thumb}
            value={() => values.value[thumb] as number}
            isInUse={isInUse}
            label={length > 1 ? `${label}, ${thumb ? 'to' : 'from'}` : label}
            {...{ min, max, text, toPercent, thumbClass, bubbleClass }}
            onKeyDown={(event) => changeByKey(event, thumb)}
          />
        ))}
      </div>
    </div>
  )
}

interface ThumbProps
  extends Required<Pick<SliderOptions, 'min' | 'max' | 'label' | 'text' | 'thumbClass' | 'bubbleClass'>> {
  value: () => number
  isInUse: ReadonlySignal<boolean>
  /** Returns the position of a value on the track, in percent. */
  toPercent: (value: number) => number
  onKeyDown: (event: KeyboardEvent) => void
}

function Thumb({
  value,
  isInUse,
  label,
  min,
  max,
  text,
  toPercent,
  thumbClass,
  bubbleClass,
  onKeyDown,
}: ThumbProps) {
  const valueText = useComputed(() => text(value()))
  return (
    <span
      role="slider"
      tabIndex={0}
      aria-label={label}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={useComputed(value)}
      aria-valuetext={valueText}
      data-in-use={isInUse}
      data-no-swipe-back
      class={`group absolute rounded-full bg-current -translate-x-[calc(var(--forward)*50%)] ${thumbClass}`}
      style={useComputed(() => `inset-inline-start:${toPercent(value())}%`)}
      onKeyDown={onKeyDown}
    >
      <span
        data-bubble
        class={`pointer-events-none absolute bottom-full left-1/2 mb-8 -translate-x-1/2 scale-0 rounded-8 px-10 py-5 whitespace-nowrap transition-[scale] origin-bottom group-data-[in-use=true]:scale-100 ${bubbleClass}`}
      >
        <span class="text-white">{valueText}</span>
      </span>
    </span>
  )
}

/** Centres each bubble above its thumb, or as close to that as the other bubble and the edge of the screen allow. */
function placeBubbles(track: HTMLElement | null) {
  if (!track) return
  const bubbles = [...track.querySelectorAll<HTMLElement>('[data-bubble]')]
  if (directionSign(track) < 0) bubbles.reverse()
  const centres = bubbles.map(({ parentElement }) => {
    const thumb = (parentElement as HTMLElement).getBoundingClientRect()
    return thumb.left + thumb.width / 2
  })
  const offsets = bubbleOffsets(
    centres,
    bubbles.map((bubble) => bubble.offsetWidth),
    innerWidth,
  )
  bubbles.forEach((bubble, index) => {
    bubble.style.marginLeft = `${offsets[index]}px`
  })
}
