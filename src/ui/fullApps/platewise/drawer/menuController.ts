import { type ReadonlySignal, useSignal } from '@preact/signals'
import { useMemo } from 'preact/hooks'
import { useController } from '@/toolkit/motion/controller'
import { easeOut, mix, part } from '@/toolkit/motion/curves'

type MenuState = 'closed' | 'opening' | 'open' | 'closing'

/** Where the page stands over the drawer: 0 covers it, 1 has moved aside. A tap plays what a finger drags. */
export interface MenuController {
  readonly position: ReadonlySignal<number>
  readonly state: ReadonlySignal<MenuState>
  /** The end that the page last rested at. */
  readonly leaves: ReadonlySignal<'closed' | 'open'>
  open(): void
  close(): void
  toggle(): void
  /** A finger holds the page there. */
  hold(position: number): void
}

/** ms for the whole way. */
const DURATION = 250

export function useMenuController(): MenuController {
  const run = useController(DURATION)
  const state = useSignal<MenuState>('closed')
  const leaves = useSignal<'closed' | 'open'>('closed')
  return useMemo(() => {
    const go = async (end: 'closed' | 'open') => {
      state.value = end === 'open' ? 'opening' : 'closing'
      await run.to(end === 'open' ? 1 : 0, undefined, easeOut)
      state.value = leaves.value = end
    }
    return {
      position: run.progress,
      state,
      leaves,
      open: () => go('open'),
      close: () => go('closed'),
      toggle() {
        if (state.peek() === 'open') go('closed')
        if (state.peek() === 'closed') go('open')
      },
      hold(position) {
        state.value = leaves.peek() === 'closed' ? 'opening' : 'closing'
        run.set(position)
      },
    }
  }, [])
}

/**
 * The page as a card: it shrinks early on its way out, and grows all the way back. It keeps to the way it came until
 * it rests, so that it never jumps when a finger or a tap turns it round.
 */
export function cardMotion(position: number, leaves: 'closed' | 'open', slideWidth: number) {
  if (position === 0) return ''
  const shrunk = leaves === 'closed' ? part(position, 0, 0.45, easeOut) : position
  return `transform:translateX(calc(var(--forward) * ${(position * slideWidth).toFixed(2)}px)) scale(${mix(1, 0.8, shrunk).toFixed(4)})`
}

/** px/ms; a quicker flick decides by its direction alone. */
const FLICK = 0.5

export const opensWhenLetGo = (position: number, speed: number) =>
  Math.abs(speed) > FLICK ? speed > 0 : position >= 0.5
