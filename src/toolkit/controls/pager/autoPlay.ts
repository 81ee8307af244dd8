import { useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import type { Curve } from '@/toolkit/motion/curves'
import { useOnTop } from '@/toolkit/pages/navigation'
import type { PagerModel } from './PagerModel'

/** Auto-plays an endless pager, except while it is touched, focused by keyboard, or behind another screen or dialog. */
export function useAutoPlay(pager: PagerModel, interval: number, duration: number, curve: Curve) {
  const onTop = useOnTop()
  const isIdle = useComputed(() => onTop.value && !pager.moving.value && !pager.hasKeyboardFocus.value)
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    let delay = interval
    const turnPage = () => {
      delay = interval - duration // `interval` is the time between the starts of two turns
      pager.next(duration, curve)
    }
    const unsubscribe = isIdle.subscribe((idle) => {
      clearTimeout(timer)
      if (!idle) return
      timer = setTimeout(turnPage, delay)
      delay = interval
    })
    return () => {
      unsubscribe()
      clearTimeout(timer)
    }
  }, [])
}
