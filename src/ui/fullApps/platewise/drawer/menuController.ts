import { type ReadonlySignal, useSignal } from '@preact/signals'
import { useMemo } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeOut, mix, part } from '@/toolkit/motion/curves'

type MenuState = 'closed' | 'opening' | 'open' | 'closing'

/**
 * Slides the page aside and back, to reveal and hide the drawer behind it. `position` is 0 while the page covers the
 * drawer, and 1 once the page has moved aside. A tap moves the page along the same path as a drag.
 */
export interface MenuController {
  readonly position: ReadonlySignal<number>
  readonly state: ReadonlySignal<MenuState>
  /** The state in which the page was last at rest. */
  readonly settledState: ReadonlySignal<'closed' | 'open'>
  open(): void
  close(): void
  toggle(): void
  /** Moves the page to `position` while the user drags it. */
  dragTo(position: number): void
}

/** Duration of the whole movement, in ms. */
const DURATION = 250

export function useMenuController(): MenuController {
  const animation = useAnimation(DURATION)
  const state = useSignal<MenuState>('closed')
  const settledState = useSignal<'closed' | 'open'>('closed')
  return useMemo(() => {
    const go = async (end: 'closed' | 'open') => {
      state.value = end === 'open' ? 'opening' : 'closing'
      await animation.to(end === 'open' ? 1 : 0, undefined, easeOut)
      state.value = settledState.value = end
    }
    return {
      position: animation.progress,
      state,
      settledState,
      open: () => go('open'),
      close: () => go('closed'),
      toggle() {
        if (state.peek() === 'open') go('closed')
        if (state.peek() === 'closed') go('open')
      },
      dragTo(position) {
        state.value = settledState.peek() === 'closed' ? 'opening' : 'closing'
        animation.set(position)
      },
    }
  }, [])
}

/**
 * Returns the page's style at `position`. While the drawer opens, the page shrinks only in the first half of the
 * movement; while it closes, the page grows during the whole movement. `settledState` decides which of these applies.
 * It changes only when the page comes to rest, so that the page's size doesn't jump when a swipe or a tap reverses the
 * movement.
 */
export function cardMotion(position: number, settledState: 'closed' | 'open', slideWidth: number) {
  if (position === 0) return ''
  const shrunk = settledState === 'closed' ? part(position, 0, 0.45, easeOut) : position
  return `transform:translateX(calc(var(--forward) * ${(position * slideWidth).toFixed(2)}px)) scale(${mix(1, 0.8, shrunk).toFixed(4)})`
}

/** Speed in px/ms above which only the direction of a swipe decides whether the drawer opens or closes. */
const FLICK = 0.5

export const opensOnRelease = (position: number, speed: number) =>
  Math.abs(speed) > FLICK ? speed > 0 : position >= 0.5
