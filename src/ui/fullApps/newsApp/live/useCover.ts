import type { RefObject } from 'preact'
import { useLayoutEffect } from 'preact/hooks'
import { ignoreDoubleTap } from '@/toolkit/touch/doubleTapGuard'

/**
 * Makes the pages `inert` while the video covers them, so that the focus stays in the video. Afterwards, the element
 * that was focused before gets the focus back.
 */
export function useCover(box: RefObject<HTMLElement | null>, covers: boolean) {
  useLayoutEffect(() => {
    const pages = box.current?.closest('.layer')?.previousElementSibling
    if (!covers || !(pages instanceof HTMLElement)) return
    const focused = document.activeElement as HTMLElement
    const focusVisible = focused.matches(':focus-visible')
    pages.inert = true
    box.current?.focus({ preventScroll: true })
    return () => {
      // The second tap of a double tap must not reach the pages.
      ignoreDoubleTap()
      pages.inert = false
      focused.focus({ preventScroll: true, focusVisible })
    }
  }, [covers])
}
