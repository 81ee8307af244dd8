import { batch, useComputed, useSignal } from '@preact/signals'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeOut } from '@/toolkit/motion/curves'
import { between, type View, WHOLE } from './view'

/** Returns a view that follows the fingers, and glides on once they are released. */
export function useGlidingView() {
  const run = useAnimation(250, { value: 1 })
  const way = useSignal({ from: WHOLE, to: WHOLE })
  const view = useComputed(() => between(way.value.from, way.value.to, easeOut(run.progress.value)))
  const start = (from: View, to: View, progress: 0 | 1) =>
    batch(() => {
      way.value = { from, to }
      run.set(progress)
    })
  return {
    view,
    hold: (at: View) => start(at, at, 1),
    glide(to: View) {
      start(view.peek(), to, 0)
      run.forward()
    },
  }
}
