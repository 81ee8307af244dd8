import { type Signal, useSignalEffect } from '@preact/signals'
import { useEffect, useRef } from 'preact/hooks'
import { easeOut, mix } from '@/toolkit/motion/curves'
import { wrap } from '@/toolkit/motion/wrap'
import { useGlide } from '../glide'
import { rubs, settling } from './settling'

/** Returns a wheel's position in rows, and functions to turn the wheel. `chosen` is the index of the middle item. */
export function useTurning(chosen: Signal<number>, count: number, endless: boolean) {
  /** `at` has a fraction while the wheel turns. In an endless wheel it goes on counting beyond the ends. */
  const { at, hold, to } = useGlide(chosen.peek())
  const within = (row: number) => (endless ? row : Math.min(count - 1, Math.max(0, row)))
  const itemAt = (row: number) => wrap(Math.round(within(row)), count)

  /** The last item chosen by the wheel itself. If `chosen` differs, it was set from outside: the wheel turns there. */
  const own = useRef(chosen.peek())
  const choose = (row: number) => {
    own.current = itemAt(row)
    chosen.value = own.current
  }
  /** Whether the user turns the wheel, or it still spins from that. Each item that passes the middle is then chosen. */
  const isTurned = useRef(false)
  useSignalEffect(() => {
    const row = at.value
    if (isTurned.current) choose(row)
  })
  /** The row that the wheel rests on or is turning to. */
  const heading = useRef(chosen.peek())
  const turnTo = (row: number) => {
    isTurned.current = false
    heading.current = within(row)
    choose(row)
    to(heading.current, 250, easeOut)
  }
  useEffect(
    () =>
      chosen.subscribe((item) => {
        if (item === own.current) return
        const way = item - at.peek()
        turnTo(Math.round(at.peek() + (endless ? way - Math.round(way / count) * count : way)))
      }),
    [],
  )
  return {
    at,
    turnTo,
    /** Turns on from the row that the wheel is heading for, so that the steps of a key that is held down add up. */
    step: (rows: number) => turnTo(heading.current + rows),
    hold(row: number) {
      isTurned.current = true
      heading.current = Math.round(within(row))
      hold(mix(within(row), row, 0.35))
    },
    letGo(speed: number) {
      isTurned.current = true
      const { row, duration } = settling(at.peek(), speed, endless ? undefined : count)
      heading.current = row
      to(row, duration, rubs)
    },
  }
}
