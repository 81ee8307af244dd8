import { useComputed, useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { easeOut, mix } from '@/toolkit/motion/curves'
import { useWait } from '@/toolkit/motion/wait'
import { useDrag } from '@/toolkit/touch/drag'
import { useGlide } from './glide'
import { useOutsideEvents } from './outsideEvents'
import { closeGap } from './slidingRow/closeGap'
import { restingRow } from './slidingRow/restingRow'

interface SlidingRowProps {
  children: ComponentChildren
  /** Action buttons that slide in from the start edge. A tap on one also closes the row. */
  start?: ComponentChildren
  /** Called when the row has been swiped out, to remove it from the list. If it is kept, it slides back in. */
  onRemove?: () => void
  /** Shown behind the row as it is swiped out, such as a coloured background with a bin icon at the end. */
  end?: ComponentChildren
  /** Accessible name of the button that removes the row. */
  removeLabel?: string
}

/** How many px of the remove button are uncovered when it gets keyboard focus. */
const PEEK = 72

/**
 * A list row that can be swiped aside to reveal its actions, or out of the list, which then closes the gap. It needs a
 * `key`. Its content should be opaque, and is clipped at the sides of the row: use padding instead of margins.
 */
export function SlidingRow({ children, start, onRemove, end, removeLabel = 'Remove' }: SlidingRowProps) {
  const row = useRef<HTMLDivElement>(null)
  const actions = useRef<HTMLDivElement>(null)
  /** How far the row is shifted, in px; positive in reading direction. */
  const { at, hold, to } = useGlide()
  const isOpen = useSignal(false)
  const isLeaving = useRef(false)
  const wait = useWait()
  const widthOf = (part: { current: HTMLElement | null }) => part.current?.offsetWidth ?? 0

  const rest = (place: number) => {
    // An action that was tapped before may only now lose the focus. That must not stop the row from sliding out.
    if (isLeaving.current) return
    isOpen.value = place > 0
    to(place, 200, easeOut)
  }
  const remove = async () => {
    isLeaving.current = true
    isOpen.value = false
    await to(-widthOf(row), 200, easeOut)
    onRemove?.()
    await wait(100)
    isLeaving.current = false
    rest(0)
  }
  useLayoutEffect(
    () => () => {
      if (isLeaving.current && row.current) closeGap(row.current)
    },
    [],
  )

  const from = useRef(0)
  useDrag(row, {
    axis: 'x',
    shouldStart: ({ x }) => !isLeaving.current && Boolean(at.peek() || (x > 0 ? start : onRemove)),
    onStart() {
      from.current = at.peek()
    },
    onMove({ x }) {
      const pulled = from.current + x
      const most = widthOf(actions)
      if (pulled > most) hold(mix(most, pulled, 0.2))
      else hold(onRemove ? pulled : Math.max(0, pulled))
    },
    onEnd({ speedX }) {
      const place = restingRow(at.peek(), speedX, widthOf(actions), widthOf(row))
      if (place === 'gone') remove()
      else rest(place === 'open' ? widthOf(actions) : 0)
    },
  })

  useOutsideEvents(isOpen, [actions], () => rest(0), ['pointerdown', 'scroll'])

  const wasAside = useRef(false)
  const peek = (place: number) => (event: FocusEvent) => {
    if ((event.target as Element).matches(':focus-visible')) rest(place)
  }
  return (
    // Clipped at its sides only, not by `overflow`: while a gap above the row closes, the row takes the touches there.
    <div ref={row} class="relative isolate [clip-path:inset(-100vh_0)]">
      <div
        style={useComputed(() =>
          at.value ? `transform:translateX(calc(var(--forward) * ${at.value}px))` : '',
        )}
        onPointerDownCapture={() => {
          wasAside.current = at.peek() !== 0
        }}
        onClickCapture={(event) => {
          // A tap on a row that is shifted only closes it. Clicks by keyboard, whose `detail` is 0, still act.
          if (wasAside.current && event.detail) event.stopPropagation()
        }}
      >
        {children}
      </div>
      {start && (
        // biome-ignore lint/a11y/noStaticElementInteractions: the buttons in it handle the keyboard
        // biome-ignore lint/a11y/useKeyWithClickEvents: see above
        <div
          ref={actions}
          class="absolute inset-y-0 start-0 flex w-1/2"
          style={useComputed(() => `transform:translateX(calc(var(--forward) * (${at.value}px - 100%)))`)}
          onClick={() => rest(0)}
          onFocusIn={(event) => peek(widthOf(actions))(event)}
          onFocusOut={() => rest(0)}
        >
          {start}
        </div>
      )}
      {onRemove && (
        <button
          type="button"
          aria-label={removeLabel}
          class="absolute inset-0 -z-1"
          style={useComputed(() => (at.value < 0 ? '' : 'opacity:0'))}
          onClick={remove}
          onFocusIn={peek(-PEEK)}
          onFocusOut={() => rest(0)}
        >
          {end}
        </button>
      )}
    </div>
  )
}
