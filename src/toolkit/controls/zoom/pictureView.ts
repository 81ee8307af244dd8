import { batch, useComputed, useSignal } from '@preact/signals'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeOut } from '@/toolkit/motion/curves'
import { between, UNZOOMED, type View } from './view'

/** Returns the `view` of a picture. `setView` changes it at once, as during a drag, and `animateTo` gradually. */
export function usePictureView() {
  const animation = useAnimation(250, { value: 1 })
  const ends = useSignal({ from: UNZOOMED, to: UNZOOMED })
  const view = useComputed(() => between(ends.value.from, ends.value.to, easeOut(animation.progress.value)))
  const start = (from: View, to: View, progress: 0 | 1) =>
    batch(() => {
      ends.value = { from, to }
      animation.set(progress)
    })
  return {
    view,
    setView: (to: View) => start(to, to, 1),
    animateTo(to: View) {
      start(view.peek(), to, 0)
      animation.forward()
    },
  }
}
