import type { RefObject } from 'preact'
import { useRef } from 'preact/hooks'
import { useDrag } from '@/toolkit/touch/drag'

interface Overscroll {
  /** Called with how far the finger pulls beyond the top (negative) or the bottom, in px; 0 while the list scrolls. */
  onPull: (overscroll: number) => void
  onRelease: () => void
  /** Returns the remaining overscroll, as passed to `onPull`, if a drag starts while the content is springing back. */
  startOffset?: () => number
}

/** Detects a finger that pulls a scroll container beyond its top or bottom. */
export function useOverscroll(
  area: RefObject<HTMLElement | null>,
  { onPull, onRelease, startOffset = () => 0 }: Overscroll,
) {
  const start = useRef({ position: 0, maxScroll: 0 })
  useDrag(area, {
    axis: 'y',
    onStart() {
      if (!area.current) return
      const { scrollTop, scrollHeight, clientHeight } = area.current
      start.current = { position: scrollTop + startOffset(), maxScroll: scrollHeight - clientHeight }
    },
    onMove({ y }) {
      const { position, maxScroll } = start.current
      const target = position - y
      const scrollTop = Math.min(maxScroll, Math.max(0, target))
      // `useDrag` prevents native scrolling, so scroll here when the finger moves back from beyond the end.
      area.current?.scrollTo({ top: scrollTop, behavior: 'instant' })
      onPull(target - scrollTop)
    },
    onEnd: onRelease,
  })
}
