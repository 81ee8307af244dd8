import { type Signal, useComputed, useSignal, useSignalEffect } from '@preact/signals'
import { useLayoutEffect, useRef } from 'preact/hooks'

interface WheelProps {
  /** What is chosen: "Hour". */
  label: string
  items: readonly string[]
  /** The place in `items` of the one in the middle. */
  chosen: Signal<number>
  /** Goes on from its last item to its first. */
  endless?: boolean
  /** px; three items are in sight. */
  itemHeight?: number
  class?: string
  /** `data-chosen:` is the one in the middle. */
  itemClass?: string
}

/** A column that scrolls and snaps to one of its items. */
export function Wheel({ label, items, chosen, endless = false, itemHeight = 48, ...props }: WheelProps) {
  const column = useRef<HTMLDivElement>(null)
  const count = items.length
  const middle = endless ? count : 0
  /** Counts on through the copies of an endless column. */
  const row = () => Math.round((column.current?.scrollTop ?? 0) / itemHeight)
  const scrollTo = (to: number, behavior?: ScrollBehavior) =>
    column.current?.scrollTo({ top: to * itemHeight, behavior })
  /** Back to the middle copy, where nobody sees a difference and both ways are long again. */
  const recentre = () => {
    if (endless && column.current && Math.floor(row() / count) !== 1)
      column.current.scrollTop += (1 - Math.floor(row() / count)) * count * itemHeight
  }
  useLayoutEffect(() => {
    scrollTo(middle + chosen.peek())
    return chosen.subscribe((place) => {
      if (row() % count !== place) scrollTo(middle + place)
    })
  }, [])

  const turn = (event: KeyboardEvent) => {
    const step = { ArrowDown: 1, ArrowUp: -1 }[event.key]
    if (!step) return
    event.preventDefault()
    const next = chosen.peek() + step
    if (endless || items[next]) chosen.value = (next + count) % count
  }
  const text = useComputed(() => items[chosen.value])
  return (
    <div
      ref={column}
      role="spinbutton"
      tabIndex={0}
      aria-label={label}
      aria-valuenow={chosen}
      aria-valuetext={text}
      class={`scroll-y snap-y snap-mandatory ${props.class ?? ''}`}
      style={`height:${itemHeight * 3}px;padding-block:${itemHeight}px`}
      onScroll={() => (chosen.value = row() % count)}
      onScrollEnd={recentre}
      onPointerDown={recentre}
      onKeyDown={turn}
    >
      {(endless ? [...items, ...items, ...items] : items).map((item, place) => (
        <WheelItem
          key={place}
          chosen={chosen}
          place={place % count}
          class={`flex cursor-pointer snap-center items-center justify-center ${props.itemClass ?? 'text-16 opacity-40 data-chosen:text-20 data-chosen:opacity-100'}`}
          height={itemHeight}
          onTap={() => scrollTo(place, 'smooth')}
        >
          {item}
        </WheelItem>
      ))}
    </div>
  )
}

interface WheelItemProps {
  chosen: Signal<number>
  place: number
  class: string
  height: number
  onTap: () => void
  children: string
}

function WheelItem({ chosen, place, height, onTap, ...props }: WheelItemProps) {
  const isChosen = useComputed(() => (chosen.value === place ? '' : undefined))
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the wheel around it has the keys
    // biome-ignore lint/a11y/useKeyWithClickEvents: see above
    <div class={props.class} style={`height:${height}px`} data-chosen={isChosen} onClick={onTap}>
      {props.children}
    </div>
  )
}

const twoDigits = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, place) => String(from + place).padStart(2, '0'))
const HOURS = ['12', ...twoDigits(1, 11)]
const MINUTES = twoDigits(0, 59)
const HALVES = ['AM', 'PM']

interface TimeWheelProps extends Pick<WheelProps, 'itemHeight' | 'itemClass'> {
  /** Its day stays, its time follows the wheels. */
  time: Signal<Date>
  /** Of the row: `gap-50` parts the columns. */
  class?: string
}

/** Hours, minutes and AM or PM, side by side. */
export function TimeWheel({ time, class: className = 'gap-24', ...looks }: TimeWheelProps) {
  const start = time.peek()
  const hour = useSignal(start.getHours() % 12)
  const minute = useSignal(start.getMinutes())
  const half = useSignal(start.getHours() < 12 ? 0 : 1)
  useSignalEffect(() => {
    const to = new Date(time.peek())
    to.setHours(hour.value + half.value * 12, minute.value)
    time.value = to
  })
  return (
    <div dir="ltr" class={`flex justify-center ${className}`}>
      <Wheel label="Hour" items={HOURS} chosen={hour} endless {...looks} class="w-48" />
      <Wheel label="Minute" items={MINUTES} chosen={minute} endless {...looks} class="w-48" />
      <Wheel label="AM or PM" items={HALVES} chosen={half} {...looks} class="w-48" />
    </div>
  )
}
