import { useComputed, useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { easeOut, mix } from '@/toolkit/motion/curves'
import { useWait } from '@/toolkit/motion/wait'
import { useDrag } from '@/toolkit/touch/drag'
import { useAnimatedPosition } from './animatedPosition'
import { useOutsideEvents } from './outsideEvents'
import { closeGap } from './slidingRow/closeGap'
import { restingRow } from './slidingRow/restingRow'

interface SlidingRowProps {
  children: ComponentChildren
  /** Action buttons that slide in from the start edge. A tap on one also closes the row. */
  start?: ComponentChildren
  /** Called when the row has been swiped out, to remove it from the list. If it isn't removed, it slides back in. */
  onRemove?: () => void
  /** Shown behind the row as it is swiped out, such as a coloured background with a bin icon at the end. */
  end?: ComponentChildren
  /** Accessible name of the button that removes the row. */
  removeLabel?: string
}

/** How many px of the remove button are uncovered when it gets keyboard focus. */
const PEEK_WIDTH = 72

/**
 * A list row that can be swiped aside to reveal its actions, or out of the list, which then closes the gap. It needs a
 * `key`, and opaque content that covers `end`. To indent a row, add padding to its content: when swiped aside, content
 * is clipped at the sides of the row.
 */
export function SlidingRow({ children, start, onRemove, end, removeLabel = 'Remove' }: SlidingRowProps) {
  const row = useRef<HTMLDivElement>(null)
  const actions = useRef<HTMLDivElement>(null)
  /** How far the row is shifted, in px; positive in reading direction. */
  const { position, setPosition, animateTo } = useAnimatedPosition()
  const isOpen = useSignal(false)
  const isSlidingOut = useRef(false)
  const wait = useWait()
  const widthOf = (part: { current: HTMLElement | null }) => part.current?.offsetWidth ?? 0

  const settleAt = (target: number) => {
    // Don't bring back a row that is sliding out: `onFocusOut` calls this when a button in the row loses the focus.
    if (isSlidingOut.current) return
    isOpen.value = target > 0
    animateTo(target, 200, easeOut)
  }
  const remove = async () => {
    isSlidingOut.current = true
    isOpen.value = false
    await animateTo(-widthOf(row), 200, easeOut)
    onRemove?.()
    await wait(100)
    isSlidingOut.current = false
    settleAt(0)
  }
  useLayoutEffect(
    () => () => {
      if (isSlidingOut.current && row.current) closeGap(row.current)
    },
    [],
  )

  const startPosition = useRef(0)
  useDrag(row, {
    axis: 'x',
    shouldStart: ({ x }) => !isSlidingOut.current && Boolean(position.peek() || (x > 0 ? start : onRemove)),
    onStart() {
      startPosition.current = position.peek()
    },
    onMove({ x }) {
      const target = startPosition.current + x
      const openPosition = widthOf(actions)
      if (target > openPosition) setPosition(mix(openPosition, target, 0.2))
      else setPosition(onRemove ? target : Math.max(0, target))
    },
    onEnd({ speedX }) {
      const restingState = restingRow(position.peek(), speedX, widthOf(actions), widthOf(row))
      if (restingState === 'gone') remove()
      else settleAt(restingState === 'open' ? widthOf(actions) : 0)
    },
  })

  useOutsideEvents(isOpen, [actions], () => settleAt(0), ['pointerdown', 'scroll'])

  const wasShifted = useRef(false)
  const revealOnFocus = (target: number) => (event: FocusEvent) => {
    if ((event.target as Element).matches(':focus-visible')) settleAt(target)
  }
  return (
    // Clips only the sides: while a gap above this row closes, `closeGap` extends the row over it to receive touches.
    <div ref={row} class="relative isolate [clip-path:inset(-100vh_0)]">
      <div
        style={useComputed(() =>
          position.value ? `transform:translateX(calc(var(--forward) * ${position.value}px))` : '',
        )}
        onPointerDownCapture={() => {
          wasShifted.current = position.peek() !== 0
        }}
        onClickCapture={(event) => {
          // A tap on a row that is shifted only closes it. Clicks by keyboard, whose `detail` is 0, still act.
          if (wasShifted.current && event.detail) event.stopPropagation()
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
          style={useComputed(
            () => `transform:translateX(calc(var(--forward) * (${position.value}px - 100%)))`,
          )}
          onClick={() => settleAt(0)}
          onFocusIn={(event) => revealOnFocus(widthOf(actions))(event)}
          onFocusOut={() => settleAt(0)}
        >
          {start}
        </div>
      )}
      {onRemove && (
        <button
          type="button"
          aria-label={removeLabel}
          class="absolute inset-0 -z-1"
          style={useComputed(() => (position.value < 0 ? '' : 'opacity:0'))}
          onClick={remove}
          onFocusIn={revealOnFocus(-PEEK_WIDTH)}
          onFocusOut={() => settleAt(0)}
        >
          {end}
        </button>
      )}
    </div>
  )
}
