import type { RefObject } from 'preact'
import { useRef } from 'preact/hooks'
import { useDrag } from '@/toolkit/touch/drag'

interface PullPast {
  /** Called with how far the finger pulls beyond the top (negative) or the bottom, in px; 0 while the list scrolls. */
  onPull: (beyond: number) => void
  onLetGo: () => void
  /** Returns how far the area is already pulled when the finger comes down, measured in px of finger movement. */
  caughtAt?: () => number
}

/** Detects a finger that pulls a scroll container beyond its top or bottom. */
export function usePullPast(
  area: RefObject<HTMLElement | null>,
  { onPull, onLetGo, caughtAt = () => 0 }: PullPast,
) {
  const start = useRef({ place: 0, room: 0 })
  useDrag(area, {
    axis: 'y',
    onStart() {
      if (!area.current) return
      const { scrollTop, scrollHeight, clientHeight } = area.current
      start.current = { place: scrollTop + caughtAt(), room: scrollHeight - clientHeight }
    },
    onMove({ y }) {
      const { place, room } = start.current
      const wanted = place - y
      const inside = Math.min(room, Math.max(0, wanted))
      // The browser does not scroll during this drag, so do it here when the finger turns back into the list.
      area.current?.scrollTo({ top: inside, behavior: 'instant' })
      onPull(wanted - inside)
    },
    onEnd: onLetGo,
  })
}
