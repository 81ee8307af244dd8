import { type ReadonlySignal, type Signal, useComputed, useSignal, useSignalEffect } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { useWait } from '@/toolkit/motion/wait'
import { shortestDistance } from '@/toolkit/motion/wrap'
import { useDrag } from '@/toolkit/touch/drag'
import { flat, type ItemStyle } from './wheel/drum'
import { useTurning } from './wheel/turning'

export { drum } from './wheel/drum'

interface WheelProps {
  /** Accessible name, such as "Hour". */
  label: string
  items: readonly string[]
  /** Index of the selected item, which is the one in the middle. */
  chosen: Signal<number>
  /** Whether the first item follows the last one. */
  endless?: boolean
  /** px */
  itemHeight?: number
  /** Number of visible items. */
  rows?: number
  /** Returns the style of an item by its distance from the middle. With `drum()` the wheel looks round. */
  moves?: ItemStyle
  class?: string
  /** Class of each item. `data-chosen:` styles the one in the middle. */
  itemClass?: string
  /** Class of a band across the middle, behind the items. Without it there is no band. */
  bandClass?: string
}

/** Rows that the picker turns per px of mouse wheel movement, and the ms after the last movement until it settles. */
const ROWS_PER_PX = 0.01
const SETTLE_DELAY_MS = 120

/** A picker that is turned like a wheel: it spins on when released, and settles on one of its items. */
export function Wheel({
  label,
  items,
  chosen,
  endless = false,
  itemHeight = 48,
  rows = 3,
  ...props
}: WheelProps) {
  const wheel = useRef<HTMLDivElement>(null)
  const count = items.length
  const { position, drag, release, turnBy, turnTo } = useTurning(chosen, count, endless)
  const startPosition = useRef(0)
  const wasTurning = useRef(false)
  useDrag(wheel, {
    axis: 'y',
    onTouch() {
      startPosition.current = position.peek()
      wasTurning.current = !Number.isInteger(startPosition.current)
      if (wasTurning.current) drag(startPosition.current)
    },
    onMove: ({ y }) => drag(startPosition.current - y / itemHeight),
    onEnd: ({ speedY }) => release(-speedY / itemHeight),
    onNoDrag: () => wasTurning.current && release(0),
  })
  const wait = useWait()
  const wheelEvents = useRef(0)
  const turnByMouseWheel = async (event: WheelEvent) => {
    // Browsers report a trackpad pinch as a wheel event with Ctrl. Don't handle it here, as it should zoom the page.
    if (event.ctrlKey) return
    event.preventDefault()
    drag(position.peek() + event.deltaY * ROWS_PER_PX)
    const thisEvent = ++wheelEvents.current
    await wait(SETTLE_DELAY_MS)
    if (thisEvent === wheelEvents.current) release(0)
  }
  const turnByKey = (event: KeyboardEvent) => {
    const direction = { ArrowDown: 1, ArrowUp: -1 }[event.key]
    if (!direction) return
    event.preventDefault()
    turnBy(direction)
  }
  const text = useComputed(() => items[chosen.value])
  return (
    <div
      ref={wheel}
      role="spinbutton"
      tabIndex={0}
      aria-label={label}
      aria-valuenow={chosen}
      aria-valuetext={text}
      class={`relative cursor-grab overflow-clip ${props.class ?? ''}`}
      style={`height:${itemHeight * rows}px;perspective:1000px`}
      onWheel={turnByMouseWheel}
      onKeyDown={turnByKey}
    >
      {props.bandClass && (
        <span
          class={`absolute inset-x-0 top-1/2 -translate-y-1/2 ${props.bandClass}`}
          style={`height:${itemHeight}px`}
        />
      )}
      {items.map((item, index) => (
        <WheelItem
          key={index}
          {...{ position, index, itemHeight, rows }}
          count={endless ? count : undefined}
          moves={props.moves ?? flat}
          class={props.itemClass ?? 'text-16 opacity-40 data-chosen:text-20 data-chosen:opacity-100'}
          onTap={(distance) => wasTurning.current || turnTo(Math.round(position.peek() + distance))}
        >
          {item}
        </WheelItem>
      ))}
    </div>
  )
}

interface WheelItemProps extends Required<Pick<WheelProps, 'itemHeight' | 'rows' | 'moves'>> {
  position: ReadonlySignal<number>
  index: number
  /** Number of items, set only if the wheel is endless. */
  count?: number
  class: string
  onTap: (distance: number) => void
  children: string
}

function WheelItem({ position, index, count, itemHeight, rows, moves, onTap, ...props }: WheelItemProps) {
  const distance = useComputed(() => {
    const difference = index - position.value
    return count ? shortestDistance(difference, count) : difference
  })
  const isChosen = useComputed(() => (Math.round(distance.value) ? undefined : ''))
  const style = useComputed(() =>
    Math.abs(distance.value) > rows / 2 + 1
      ? 'visibility:hidden'
      : `height:${itemHeight}px;margin-top:${-itemHeight / 2}px;${moves(distance.value)}`,
  )
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the wheel around it handles the keyboard
    // biome-ignore lint/a11y/useKeyWithClickEvents: see above
    <div
      class={`absolute inset-x-0 top-1/2 flex items-center justify-center ${props.class}`}
      style={style}
      data-chosen={isChosen}
      onClick={() => onTap(distance.peek())}
    >
      {props.children}
    </div>
  )
}

const twoDigits = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => String(from + index).padStart(2, '0'))
const HOURS = ['12', ...twoDigits(1, 11)]
const MINUTES = twoDigits(0, 59)
const HALVES = ['AM', 'PM']

interface TimeWheelProps extends Pick<WheelProps, 'itemHeight' | 'itemClass'> {
  /** The selected time. The wheels change its hours and minutes, but not its day. */
  time: Signal<Date>
  /** Class of the row of wheels, for example to set the space between them. */
  class?: string
}

/** A time picker with wheels for hours, minutes and AM or PM, side by side. */
export function TimeWheel({ time, class: className = 'gap-24', ...styles }: TimeWheelProps) {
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
      <Wheel label="Hour" items={HOURS} chosen={hour} endless {...styles} class="w-48" />
      <Wheel label="Minute" items={MINUTES} chosen={minute} endless {...styles} class="w-48" />
      <Wheel label="AM or PM" items={HALVES} chosen={half} {...styles} class="w-48" />
    </div>
  )
}
