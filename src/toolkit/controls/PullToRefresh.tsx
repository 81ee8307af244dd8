import { useComputed, useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { easeOut, mix } from '@/toolkit/motion/curves'
import { useAnimatedPosition } from './animatedPosition'
import { useOverscroll } from './overscroll'
import { Spinner } from './Spinner'
import './scrollArea.css'

interface PullToRefreshProps {
  /** Called to refresh the list. The ring spins until the returned promise settles. */
  onRefresh: () => unknown
  /** The list. Place `PullToRefresh` in a `scroll-y` element, even if the list is too short to scroll. */
  children: ComponentChildren
  class?: string
  /** Class of the disc that slides down. Its text colour is the colour of the ring. */
  discClass?: string
}

/** How far the disc has to be pulled down to start a refresh, and where it then stays, in px. */
const REFRESH_DISTANCE = 80
/** How far the disc moves, as a fraction of the finger's movement. */
const PULL_RATIO = 0.5

/** Refreshes a list that is pulled down from its top. Keyboard users get a button before the list instead. */
export function PullToRefresh({ onRefresh, children, ...props }: PullToRefreshProps) {
  const content = useRef<HTMLDivElement>(null)
  const scroller = useRef<HTMLElement | null>(null)
  useLayoutEffect(() => {
    scroller.current = content.current?.closest<HTMLElement>('.scroll-y') ?? null
  }, [])
  const { position, setPosition, animateTo } = useAnimatedPosition()
  const isBusy = useSignal(false)

  const refresh = async () => {
    if (isBusy.peek()) return
    isBusy.value = true
    await animateTo(REFRESH_DISTANCE, 150, easeOut)
    try {
      await onRefresh()
    } finally {
      isBusy.value = false
      animateTo(0, 200)
    }
  }
  useOverscroll(scroller, {
    onPull(overscroll) {
      if (isBusy.peek()) return
      const distance = Math.max(0, -overscroll * PULL_RATIO)
      setPosition(distance > REFRESH_DISTANCE ? mix(REFRESH_DISTANCE, distance, 0.3) : distance)
    },
    onRelease() {
      if (position.peek() >= REFRESH_DISTANCE) refresh()
      else if (!isBusy.peek()) animateTo(0, 200)
    },
  })
  const style = useComputed(() => {
    const progress = Math.min(1, position.value / REFRESH_DISTANCE)
    return `transform:translate(calc(var(--forward) * -50%), ${position.value - REFRESH_DISTANCE / 2}px);opacity:${progress};--arc:${progress * 75};--turn:${position.value * 2}deg`
  })
  return (
    <div ref={content} class={props.class}>
      {/* Overrides the margin that the list's class may set between its children. */}
      <div class="sticky top-0 z-1 h-0" style="margin:0">
        <button
          type="button"
          aria-label="Refresh"
          aria-busy={isBusy.value}
          class={`pointer-events-none absolute start-1/2 flex size-40 items-center justify-center rounded-full ${props.discClass ?? 'bg-white text-primary elevation-4'}`}
          style={style}
          onClick={refresh}
          onFocus={(event) =>
            event.currentTarget.matches(':focus-visible') && animateTo(REFRESH_DISTANCE, 150)
          }
          onBlur={() => isBusy.peek() || animateTo(0, 200)}
        >
          {isBusy.value ? <Spinner class="size-24" /> : <Arc />}
        </button>
      </div>
      {children}
    </div>
  )
}

/** An arc that grows to three quarters of a ring as the disc slides down. */
const Arc = () => (
  <svg viewBox="0 0 40 40" class="size-24 rotate-(--turn)" aria-hidden="true">
    <circle
      cx="20"
      cy="20"
      r="18"
      fill="none"
      stroke="currentColor"
      stroke-width="4"
      pathLength="100"
      style="stroke-dasharray:var(--arc) 100"
    />
  </svg>
)
