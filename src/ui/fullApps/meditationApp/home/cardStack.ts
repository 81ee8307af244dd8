import { useRef } from 'preact/hooks'
import { type Controller, useControllers } from '@/toolkit/motion/controller'
import { useWait } from '@/toolkit/motion/wait'
import { homeList } from '../session/homeList'

const STAGE_MS = 1000
/** ms between two cards that set out. */
const GAP_MS = 100
/** ms without a notch, after which the next one begins a new turn. */
const WHEEL_REST_MS = 200

interface Sweep {
  stage: 'first' | 'second'
  cards: readonly number[]
  /** With this card's arrival the next group is the one on the screen. */
  turnsWith: number
  to: number
}

const lastCard = homeList.length - 1
const count = (from: number, to: number) =>
  Array.from({ length: Math.abs(to - from) + 1 }, (_, step) => from + Math.sign(to - from) * step)

/** What a fling sets moving, by the group on the screen. */
const sweeps: Record<'up' | 'down', Record<number, Sweep>> = {
  up: {
    1: { stage: 'second', cards: count(0, 7), turnsWith: 7, to: 2 },
    2: { stage: 'first', cards: count(4, lastCard), turnsWith: 7, to: 3 },
  },
  down: {
    3: { stage: 'first', cards: count(lastCard, 0), turnsWith: 8, to: 2 },
    2: { stage: 'second', cards: count(7, 0), turnsWith: 4, to: 1 },
  },
}

export type CardStack = ReturnType<typeof useCardStack>

/** The stack's groups of cards: a fling sweeps one away, card after card, and the next one in. */
export function useCardStack() {
  const stages = {
    first: useControllers(homeList.length, STAGE_MS),
    second: useControllers(homeList.length, STAGE_MS),
  }
  const wait = useWait()
  const currentMenu = useRef(3)

  /** `speed` is that of the finger that has left, downwards; 0 moves nothing. */
  const onVerticalDragEnd = async (speed: number) => {
    if (!speed) return
    const way = speed < 0 ? 'up' : 'down'
    console.log(way === 'up' ? 'Up Direction' : 'Down Direction')
    const sweep = sweeps[way][currentMenu.current]
    // Only the stage's own cards hold a fling back: it may begin while another stage is still under way.
    if (!sweep || stages[sweep.stage].some((controller) => controller.running)) return
    for (const card of sweep.cards) {
      await wait(GAP_MS)
      const controller = stages[sweep.stage][card] as Controller
      const arrival = way === 'up' ? controller.reverse() : controller.forward()
      if (card === sweep.turnsWith)
        arrival.then(() => {
          currentMenu.current = sweep.to
        })
    }
  }

  const lastNotch = useRef(0)
  /** A turn of a mouse's wheel is one fling, however many notches it has. */
  const onWheel = ({ deltaY, ctrlKey, timeStamp }: WheelEvent) => {
    // A pinch on a trackpad, by which the browser zooms.
    if (ctrlKey) return
    if (timeStamp - lastNotch.current > WHEEL_REST_MS) onVerticalDragEnd(-deltaY)
    lastNotch.current = timeStamp
  }
  return { stages, onVerticalDragEnd, onWheel }
}
