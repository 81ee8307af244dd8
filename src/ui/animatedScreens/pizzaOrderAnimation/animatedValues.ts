import { batch, type ReadonlySignal, useComputed, useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'
import { type Curve, mix } from '@/toolkit/motion/curves'

/** Returns an animated copy of the numbers in `target`. It takes half a second to reach new values. */
export function useAnimatedValues<Values extends object>(
  target: ReadonlySignal<Values>,
  curve: Curve,
): ReadonlySignal<Values> {
  const animation = useAnimation(500, { value: 1 })
  const from = useSignal(target.peek())
  const to = useSignal(target.peek())
  const current = useComputed(() => interpolate(from.value, to.value, curve(animation.progress.value)))
  useEffect(
    () =>
      target.subscribe((next) => {
        if (next === to.peek()) return
        batch(() => {
          from.value = current.peek()
          to.value = next
          animation.forward(0)
        })
      }),
    [],
  )
  return current
}

function interpolate<Values extends object>(from: Values, to: Values, progress: number) {
  const ends = Object.entries(to) as [keyof Values, number][]
  return Object.fromEntries(
    ends.map(([name, end]) => [name, mix(Number(from[name]), end, progress)]),
  ) as Values
}
