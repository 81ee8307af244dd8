import { batch, computed, createModel, effect, signal } from '@preact/signals'
import { createController } from '@/toolkit/motion/controller'
import { cubic, ease, mix, part } from '@/toolkit/motion/curves'
import { depthOf } from './dealing'

const THROW_MS = 300
/** Once out of sight, a card comes up in the pile again. */
const RETURN_MS = 150
const springs = cubic(0.34, 1.4, 0.64, 1)
/** Degrees that a card has turned when it leaves the screen. */
const TURN = 14

interface Spot {
  x: number
  y: number
}

/** Cards in a ring: one in front, which a finger can take, and the others in a pile behind it. */
export type DeckModel = InstanceType<typeof DeckModel>
export const DeckModel = createModel((count: number) => {
  /** The card in front; it counts on beyond the ends. */
  const front = signal(0)
  /** How far the front card is from its place, in px; `x` counts forward. */
  const hand = signal<Spot>({ x: 0, y: 0 })
  const inRing = (card: number) => ((card % count) + count) % count
  /** From the middle to out of sight, in px. */
  let travel = 400

  const home = createController(THROW_MS)
  let unfollow = () => {}
  const pile = createController(THROW_MS, { value: 1 })
  let lateAtFirst = 0
  const flights = Array.from({ length: count }, () => ({
    run: createController(THROW_MS + RETURN_MS),
    from: { x: 0, y: 0 },
    to: { x: 0, y: 0 },
  }))
  effect(() => () => {
    for (const { dispose } of [home, pile, ...flights.map(({ run }) => run)]) dispose()
  })

  const dealt = computed(() => ({
    pulled: Math.min(1, Math.max(-1, -hand.value.x / travel)),
    late: lateAtFirst * (1 - ease(pile.progress.value)),
  }))

  const lying = (place: number) => {
    const depth = depthOf(place, count, dealt.value)
    const { pulled } = dealt.value
    // The card before is drawn over the one that lay there, without a blink.
    const shown = pulled < 0 && place === count - 1 ? Math.min(1, -pulled * 10) : Math.min(1, 3 - depth)
    const pulledOut = place === 0 ? moved(hand.value) : ''
    const order = place === 0 ? 20 : pulled < 0 && place === count - 1 ? 15 : 10 - place
    return {
      shown,
      style: `z-index:${order};transform:${pulledOut}translateX(calc(var(--forward) * ${28 * depth}px)) scale(${1 - 0.1 * depth})`,
    }
  }
  const moved = ({ x, y }: Spot) =>
    `translate(calc(var(--forward) * ${x}px), ${y}px) rotate(calc(var(--forward) * ${(x / travel) * TURN}deg)) `

  const styles = flights.map((flight, card) =>
    computed(() => {
      const place = inRing(card - front.value)
      const { shown, style } = lying(place)
      const progress = flight.run.progress.value
      const { from, to } = flight
      if (place === 0 || progress === 0 || progress === 1) return `${style};opacity:${shown}`
      const left = THROW_MS / (THROW_MS + RETURN_MS)
      if (progress >= left) return `${style};opacity:${shown * part(progress, left, 1)}`
      const gone = part(progress, 0, left, ease)
      return `z-index:30;transform:${moved({ x: mix(from.x, to.x, gone), y: mix(from.y, to.y, gone) })}`
    }),
  )

  return {
    front: computed(() => inRing(front.value)),
    styles,
    /** A finger takes the front card, perhaps on its way home. */
    take(way: number) {
      travel = way
      unfollow()
      home.stop()
      return hand.peek()
    },
    pull(to: Spot) {
      hand.value = to
    },
    springHome() {
      const from = hand.peek()
      home.set(0)
      unfollow = home.progress.subscribe((progress) => {
        const left = 1 - springs(progress)
        hand.value = { x: from.x * left, y: from.y * left }
      })
      home.forward()
    },
    /** The front card flies on the way it was going: forward (1) to uncover the next one, or back (-1). */
    throwOff(way: 1 | -1) {
      const from = hand.peek()
      const to = { x: -way * travel, y: from.y * 1.6 }
      const flight = flights[inRing(front.peek())]
      lateAtFirst = way * (1 - Math.abs(dealt.peek().pulled))
      batch(() => {
        if (flight) {
          Object.assign(flight, { from, to })
          flight.run.forward(0)
        }
        pile.set(0)
        front.value += way
        hand.value = { x: 0, y: 0 }
      })
      pile.forward()
    },
  }
})
