import { useComputed, useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { easeOut, mix } from '@/toolkit/motion/curves'
import { useWait } from '@/toolkit/motion/wait'
import { useDrag } from '@/toolkit/touch/drag'
import { useElsewhere } from './elsewhere'
import { useGlide } from './glide'
import { closeGap } from './slidingRow/closeGap'
import { restingRow } from './slidingRow/restingRow'

interface SlidingRowProps {
  children: ComponentChildren
  /** Buttons that come in from the start edge; a tap on one also closes the row. */
  start?: ComponentChildren
  /** The row has been swiped out at the end edge, and goes. One that is kept comes back. */
  onRemove?: () => void
  /** What the leaving row uncovers: its colour, a bin at the end. */
  end?: ComponentChildren
  /** What the removal is called; read aloud. */
  removeLabel?: string
}

/** px that a keyboard's user sees of the removal before pressing it. */
const PEEK = 72

/**
 * A row of a list that a finger slides aside: to its actions, or out of the list, where its gap closes. Give it a `key`.
 * It is opaque, and cut at its own sides: keep the margins inside.
 */
export function SlidingRow({ children, start, onRemove, end, removeLabel = 'Remove' }: SlidingRowProps) {
  const row = useRef<HTMLDivElement>(null)
  const actions = useRef<HTMLDivElement>(null)
  /** How far it stands aside; forward is positive. */
  const { at, hold, to } = useGlide()
  const isOpen = useSignal(false)
  const isLeaving = useRef(false)
  const wait = useWait()
  const widthOf = (part: { current: HTMLElement | null }) => part.current?.offsetWidth ?? 0

  const rest = (place: number) => {
    // What an action has left behind, such as the focus, must not stop the row on its way out.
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
    follows: ({ x }) => !isLeaving.current && Boolean(at.peek() || (x > 0 ? start : onRemove)),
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

  useElsewhere(isOpen, [actions], () => rest(0), ['pointerdown', 'scroll'])

  const wasAside = useRef(false)
  const peek = (place: number) => (event: FocusEvent) => {
    if ((event.target as Element).matches(':focus-visible')) rest(place)
  }
  return (
    // Cut at its sides only, and not by `overflow`: the gap above it, which it fills, is its own to the finger, too.
    <div ref={row} class="relative isolate [clip-path:inset(-100vh_0)]">
      <div
        style={useComputed(() =>
          at.value ? `transform:translateX(calc(var(--forward) * ${at.value}px))` : '',
        )}
        onPointerDownCapture={() => {
          wasAside.current = at.peek() !== 0
        }}
        onClickCapture={(event) => {
          // A tap on a row that stands aside only brings it back. The keyboard's clicks have no `detail`.
          if (wasAside.current && event.detail) event.stopPropagation()
        }}
      >
        {children}
      </div>
      {start && (
        // biome-ignore lint/a11y/noStaticElementInteractions: the buttons in it take the keyboard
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
