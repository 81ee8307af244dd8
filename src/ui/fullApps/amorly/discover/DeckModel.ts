import { batch, computed, createModel, effect, signal } from '@preact/signals'
import { createAnimation } from '@/toolkit/motion/animation'
import { cubic, ease, mix, part } from '@/toolkit/motion/curves'
import { wrap } from '@/toolkit/motion/wrap'
import { depthOf } from './dealing'

const THROW_MS = 300
/** How long a card that was swiped off the screen takes to fade back into the pile. */
const RETURN_MS = 150
const OUT_OF_SIGHT = THROW_MS / (THROW_MS + RETURN_MS)
const springs = cubic(0.34, 1.4, 0.64, 1)
/** Rotation of a card, in degrees, by the time it has left the screen. */
const TURN = 14

interface Spot {
  x: number
  y: number
}

/** The state of a `Deck`: a front card that can be dragged, and a pile behind it, in circular order. */
export type DeckModel = InstanceType<typeof DeckModel>
export const DeckModel = createModel((count: number) => {
  /** Index of the front card, not wrapped around at the ends: it can be negative or larger than `count`. */
  const front = signal(0)
  /** Distance of the front card from its resting position, in px. `x` is positive in reading direction. */
  const hand = signal<Spot>({ x: 0, y: 0 })
  /** How far a card has to move from the centre to leave the screen, in px. */
  let travel = 400

  const home = createAnimation(THROW_MS)
  let unfollow = () => {}
  const pile = createAnimation(THROW_MS, { value: 1 })
  let lateAtFirst = 0
  const flights = Array.from({ length: count }, () => ({
    run: createAnimation(THROW_MS + RETURN_MS),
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

  const moved = ({ x, y }: Spot) =>
    `translate(calc(var(--forward) * ${x}px), ${y}px) rotate(calc(var(--forward) * ${(x / travel) * TURN}deg))`

  /** Returns the style of the front card (`place` 0) or a card in the pile. `share` is its opacity as it fades in. */
  const lying = (place: number, share = 1) => {
    const { pulled } = dealt.value
    const depth = depthOf(place, count, dealt.value)
    const uncovered = pulled < 0 && place === count - 1
    // When the front card is dragged back, the previous card appears right behind it: fade it in, to avoid a flicker.
    const shown = Math.min(1, uncovered ? -pulled * 10 : 3 - depth)
    const order = place === 0 ? 20 : uncovered ? 15 : 10 - place
    return `z-index:${order};opacity:${share * shown};transform:${place === 0 ? moved(hand.value) : ''} translateX(calc(var(--forward) * ${9.5 * depth}%)) scale(${1 - 0.1 * depth})`
  }
  const flying = ({ from, to }: { from: Spot; to: Spot }, way: number) =>
    `z-index:30;transform:${moved({ x: mix(from.x, to.x, way), y: mix(from.y, to.y, way) })}`

  const styles = flights.map((flight, card) =>
    computed(() => {
      const place = wrap(card - front.value, count)
      const { phase, progress } = flight.run
      if (place === 0 || phase.value !== 'forward') return lying(place)
      if (progress.value < OUT_OF_SIGHT) return flying(flight, part(progress.value, 0, OUT_OF_SIGHT, ease))
      return lying(place, part(progress.value, OUT_OF_SIGHT, 1))
    }),
  )

  return {
    front: computed(() => wrap(front.value, count)),
    styles,
    /** Grabs the front card, even while it springs back, and returns its position. `way` is assigned to `travel`. */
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
    /** Makes the front card fly off in the direction of the swipe: 1 shows the next card, -1 the previous one. */
    throwOff(way: 1 | -1) {
      const from = hand.peek()
      const to = { x: -way * travel, y: from.y * 1.6 }
      const flight = flights[wrap(front.peek(), count)]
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
