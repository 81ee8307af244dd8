import { type Signal, useSignalEffect } from '@preact/signals'
import { useEffect, useRef } from 'preact/hooks'
import { easeOut, mix } from '@/toolkit/motion/curves'
import { inRing } from '@/toolkit/motion/ring'
import { useGlide } from '../glide'
import { rubs, settling } from './settling'

/** Where a wheel of `count` items stands, in rows, and how it gets to another; `chosen` is the item in the middle. */
export function useTurning(chosen: Signal<number>, count: number, endless: boolean) {
  /** With its fraction while it turns. An endless wheel counts on beyond its ends. */
  const { at, hold, to } = useGlide(chosen.peek())
  const within = (row: number) => (endless ? row : Math.min(count - 1, Math.max(0, row)))
  const itemAt = (row: number) => inRing(Math.round(within(row)), count)

  /** What the wheel itself has chosen; another choice comes from elsewhere, and the wheel goes there. */
  const own = useRef(chosen.peek())
  const choose = (row: number) => {
    own.current = itemAt(row)
    chosen.value = own.current
  }
  /** By a finger, and then by itself: whatever passes the middle is chosen. */
  const isTurned = useRef(false)
  useSignalEffect(() => {
    const row = at.value
    if (isTurned.current) choose(row)
  })
  /** The row that it rests on or is on its way to. */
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
    /** From where it is heading: the steps of a key that is held add up. */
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
