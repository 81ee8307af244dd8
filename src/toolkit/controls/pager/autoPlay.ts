import { useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import type { Curve } from '@/toolkit/motion/curves'
import { useOnTop } from '@/toolkit/pages/navigation'
import type { PagerModel } from './PagerModel'

/** Turns an endless pager automatically, except while it is touched, focused by keyboard, or under a page or dialog. */
export function useAutoPlay(pager: PagerModel, every: number, duration: number, curve: Curve) {
  const onTop = useOnTop()
  const resting = useComputed(() => onTop.value && !pager.moving.value && !pager.hasFocus.value)
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    let pause = every
    const turn = () => {
      pause = every - duration // `every` is the time between the starts of two turns
      pager.next(duration, curve)
    }
    const unwatch = resting.subscribe((rests) => {
      clearTimeout(timer)
      if (!rests) return
      timer = setTimeout(turn, pause)
      pause = every
    })
    return () => {
      unwatch()
      clearTimeout(timer)
    }
  }, [])
}
