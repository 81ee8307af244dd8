import type { RefObject } from 'preact'
import { useRef } from 'preact/hooks'
import { useDrag } from '@/toolkit/touch/drag'

interface PullPast {
  /** px that the finger has gone beyond the top (negative) or the bottom; 0 once it is back in the list. */
  onPull: (beyond: number) => void
  onLetGo: () => void
  /** How far beyond its ends the area stands when the finger comes down. */
  caughtAt?: () => number
}

/** Hears a finger that pulls a scrolling area on beyond one of its ends. */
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
      // The browser has left the finger to us, also when it turns round and scrolls.
      area.current?.scrollTo({ top: inside, behavior: 'instant' })
      onPull(wanted - inside)
    },
    onEnd: onLetGo,
  })
}
