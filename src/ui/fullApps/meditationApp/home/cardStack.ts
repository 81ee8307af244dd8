import { useRef } from 'preact/hooks'
import { type AnimationControls, useAnimations } from '@/toolkit/motion/animation'
import { useWait } from '@/toolkit/motion/wait'
import { homeList } from '../session/homeList'

const STAGE_MS = 1000
/** Delay before the next card starts to move, in ms. */
const GAP_MS = 100
/** Pause after which the next `wheel` event counts as a new fling, in ms. */
const WHEEL_REST_MS = 200

interface Sweep {
  stage: 'first' | 'second'
  cards: readonly number[]
  /** When this card's movement has ended, `nextGroup` becomes the current group: the cards on the screen. */
  decisiveCard: number
  nextGroup: number
}

const lastCard = homeList.length - 1
const range = (from: number, to: number) =>
  Array.from({ length: Math.abs(to - from) + 1 }, (_, step) => from + Math.sign(to - from) * step)

/** Maps a fling's direction and the current group to the sweep (a movement of several cards) that the fling starts. */
const sweeps: Record<'up' | 'down', Record<number, Sweep>> = {
  up: {
    1: { stage: 'second', cards: range(0, 7), decisiveCard: 7, nextGroup: 2 },
    2: { stage: 'first', cards: range(4, lastCard), decisiveCard: 7, nextGroup: 3 },
  },
  down: {
    3: { stage: 'first', cards: range(lastCard, 0), decisiveCard: 8, nextGroup: 2 },
    2: { stage: 'second', cards: range(7, 0), decisiveCard: 4, nextGroup: 1 },
  },
}

export type CardStack = ReturnType<typeof useCardStack>

/**
 * The state of the card stack. A fling moves the cards one after another: the current group off the screen, and the
 * next group onto it.
 */
export function useCardStack() {
  const stages = {
    first: useAnimations(homeList.length, STAGE_MS),
    second: useAnimations(homeList.length, STAGE_MS),
  }
  const wait = useWait()
  const currentMenu = useRef(3)

  /** Starts a sweep. `speed` is the vertical speed at the end of the drag: positive is down, and 0 does nothing. */
  const onVerticalDragEnd = async (speed: number) => {
    if (!speed) return
    const direction = speed < 0 ? 'up' : 'down'
    console.log(direction === 'up' ? 'Up Direction' : 'Down Direction')
    const sweep = sweeps[direction][currentMenu.current]
    // Ignore a fling while cards are still moving in the stage that it would start. The other stage may be running.
    if (!sweep || stages[sweep.stage].some((controller) => controller.running)) return
    for (const card of sweep.cards) {
      await wait(GAP_MS)
      const controller = stages[sweep.stage][card] as AnimationControls
      const arrival = direction === 'up' ? controller.reverse() : controller.forward()
      if (card === sweep.decisiveCard)
        arrival.then(() => {
          currentMenu.current = sweep.nextGroup
        })
    }
  }

  const lastWheelTime = useRef(0)
  /** Treats a turn of the mouse wheel as a single fling, however many `wheel` events it fires. */
  const onWheel = ({ deltaY, ctrlKey, timeStamp }: WheelEvent) => {
    // Ignore a pinch on a trackpad, which browsers report as a `wheel` event with Ctrl: it zooms the page.
    if (ctrlKey) return
    if (timeStamp - lastWheelTime.current > WHEEL_REST_MS) onVerticalDragEnd(-deltaY)
    lastWheelTime.current = timeStamp
  }
  return { stages, onVerticalDragEnd, onWheel }
}
