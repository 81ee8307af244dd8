import { batch, type ReadonlySignal, useComputed, useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'
import { type Curve, mix } from '@/toolkit/motion/curves'

/** Returns an animated copy of the numbers in `aim`. It takes half a second to reach new values. */
export function useFollow<Look extends object>(
  aim: ReadonlySignal<Look>,
  curve: Curve,
): ReadonlySignal<Look> {
  const run = useAnimation(500, { value: 1 })
  const from = useSignal(aim.peek())
  const to = useSignal(aim.peek())
  const current = useComputed(() => between(from.value, to.value, curve(run.progress.value)))
  useEffect(
    () =>
      aim.subscribe((next) => {
        if (next === to.peek()) return
        batch(() => {
          from.value = current.peek()
          to.value = next
          run.forward(0)
        })
      }),
    [],
  )
  return current
}

function between<Look extends object>(from: Look, to: Look, way: number) {
  const ends = Object.entries(to) as [keyof Look, number][]
  return Object.fromEntries(ends.map(([name, end]) => [name, mix(Number(from[name]), end, way)])) as Look
}
