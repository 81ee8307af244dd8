import { type Signal, useSignalEffect } from '@preact/signals'
import { useEffect, useRef } from 'preact/hooks'
import { easeOut, mix } from '@/toolkit/motion/curves'
import { shortestDistance, wrap } from '@/toolkit/motion/wrap'
import { useAnimatedPosition } from '../animatedPosition'
import { friction, settling } from './settling'

/** Returns a wheel's position in rows, and functions to turn the wheel. `chosen` is the index of the middle item. */
export function useTurning(chosen: Signal<number>, count: number, endless: boolean) {
  /** `position` is fractional while the wheel turns. In an endless wheel, it can be below 0 or above the last index. */
  const { position, setPosition, animateTo } = useAnimatedPosition(chosen.peek())
  const clamp = (row: number) => (endless ? row : Math.min(count - 1, Math.max(0, row)))
  const itemAt = (row: number) => wrap(Math.round(clamp(row)), count)

  /** Index of the item last chosen by the wheel itself. If `chosen` is set to another one, the wheel turns there. */
  const lastChosen = useRef(chosen.peek())
  const choose = (row: number) => {
    lastChosen.current = itemAt(row)
    chosen.value = lastChosen.current
  }
  /** Whether the user turns the wheel, or has just released it. Each item that passes the middle is then chosen. */
  const isTurnedByUser = useRef(false)
  useSignalEffect(() => {
    const row = position.value
    if (isTurnedByUser.current) choose(row)
  })
  /** The row that the wheel rests on or is turning to. */
  const targetRow = useRef(chosen.peek())
  const turnTo = (row: number) => {
    isTurnedByUser.current = false
    targetRow.current = clamp(row)
    choose(row)
    animateTo(targetRow.current, 250, easeOut)
  }
  useEffect(
    () =>
      chosen.subscribe((item) => {
        if (item === lastChosen.current) return
        const distance = item - position.peek()
        turnTo(Math.round(position.peek() + (endless ? shortestDistance(distance, count) : distance)))
      }),
    [],
  )
  return {
    position,
    turnTo,
    /** Counts from the target row, not the current position, so that the steps of a key that is held down add up. */
    turnBy: (rows: number) => turnTo(targetRow.current + rows),
    drag(row: number) {
      isTurnedByUser.current = true
      targetRow.current = Math.round(clamp(row))
      setPosition(mix(clamp(row), row, 0.35))
    },
    release(speed: number) {
      isTurnedByUser.current = true
      const { row, duration } = settling(position.peek(), speed, endless ? undefined : count)
      targetRow.current = row
      animateTo(row, duration, friction)
    },
  }
}
