import { batch, computed, createModel, effect, signal } from '@preact/signals'
import { createAnimation } from '@/toolkit/motion/animation'
import { cubic, ease, mix, part } from '@/toolkit/motion/curves'
import { wrap } from '@/toolkit/motion/wrap'
import { depthOf } from './pile'

const THROW_MS = 300
/** How long a card that was swiped off the screen takes to fade back into the pile. */
const RETURN_MS = 150
const OUT_OF_SIGHT = THROW_MS / (THROW_MS + RETURN_MS)
const springCurve = cubic(0.34, 1.4, 0.64, 1)
/** Rotation of a card, in degrees, by the time it has left the screen. */
const EXIT_ROTATION = 14

interface Point {
  x: number
  y: number
}

/** The state of a `Deck`: a front card that can be dragged, and a pile behind it, in circular order. */
export type DeckModel = InstanceType<typeof DeckModel>
export const DeckModel = createModel((count: number) => {
  /** Index of the front card, not wrapped around at the ends: it can be negative or larger than `count`. */
  const front = signal(0)
  /** Distance of the front card from its resting position, in px. `x` is positive in reading direction. */
  const offset = signal<Point>({ x: 0, y: 0 })
  /** How far a card has to move from the centre to leave the screen, in px. */
  let exitDistance = 400

  const springAnimation = createAnimation(THROW_MS)
  let stopFollowing = () => {}
  const pileAnimation = createAnimation(THROW_MS, { value: 1 })
  let initialLag = 0
  const flights = Array.from({ length: count }, () => ({
    animation: createAnimation(THROW_MS + RETURN_MS),
    from: { x: 0, y: 0 },
    to: { x: 0, y: 0 },
  }))
  effect(() => () => {
    for (const { dispose } of [springAnimation, pileAnimation, ...flights.map(({ animation }) => animation)])
      dispose()
  })

  const pileState = computed(() => ({
    dragged: Math.min(1, Math.max(-1, -offset.value.x / exitDistance)),
    lag: initialLag * (1 - ease(pileAnimation.progress.value)),
  }))

  const transformAt = ({ x, y }: Point) =>
    `translate(calc(var(--forward) * ${x}px), ${y}px) rotate(calc(var(--forward) * ${(x / exitDistance) * EXIT_ROTATION}deg))`

  /**
   * Returns the style of a card in the pile, where `pileIndex` 0 is the front card. `fadeIn` goes from 0 to 1 while a
   * card that was swiped off the screen reappears.
   */
  const restingStyle = (pileIndex: number, fadeIn = 1) => {
    const { dragged } = pileState.value
    const depth = depthOf(pileIndex, count, pileState.value)
    const isRevealed = dragged < 0 && pileIndex === count - 1
    // When the front card is dragged back, the previous card appears right behind it: fade it in, to avoid a flicker.
    const opacity = Math.min(1, isRevealed ? -dragged * 10 : 3 - depth)
    const zIndex = pileIndex === 0 ? 20 : isRevealed ? 15 : 10 - pileIndex
    return `z-index:${zIndex};opacity:${fadeIn * opacity};transform:${pileIndex === 0 ? transformAt(offset.value) : ''} translateX(calc(var(--forward) * ${9.5 * depth}%)) scale(${1 - 0.1 * depth})`
  }
  const flyingStyle = ({ from, to }: { from: Point; to: Point }, progress: number) =>
    `z-index:30;transform:${transformAt({ x: mix(from.x, to.x, progress), y: mix(from.y, to.y, progress) })}`

  const styles = flights.map((flight, index) =>
    computed(() => {
      const pileIndex = wrap(index - front.value, count)
      const { phase, progress } = flight.animation
      if (pileIndex === 0 || phase.value !== 'forward') return restingStyle(pileIndex)
      if (progress.value < OUT_OF_SIGHT)
        return flyingStyle(flight, part(progress.value, 0, OUT_OF_SIGHT, ease))
      return restingStyle(pileIndex, part(progress.value, OUT_OF_SIGHT, 1))
    }),
  )

  return {
    front: computed(() => wrap(front.value, count)),
    styles,
    /** Sets `exitDistance`, stops the front card if it is springing back, and returns the card's `offset`. */
    grab(distance: number) {
      exitDistance = distance
      stopFollowing()
      springAnimation.stop()
      return offset.peek()
    },
    dragTo(position: Point) {
      offset.value = position
    },
    springBack() {
      const from = offset.peek()
      springAnimation.set(0)
      stopFollowing = springAnimation.progress.subscribe((progress) => {
        const remaining = 1 - springCurve(progress)
        offset.value = { x: from.x * remaining, y: from.y * remaining }
      })
      springAnimation.forward()
    },
    /** Makes the front card fly off the screen. The direction 1 shows the next card, -1 the previous one. */
    throwAway(direction: 1 | -1) {
      const from = offset.peek()
      const to = { x: -direction * exitDistance, y: from.y * 1.6 }
      const flight = flights[wrap(front.peek(), count)]
      initialLag = direction * (1 - Math.abs(pileState.peek().dragged))
      batch(() => {
        if (flight) {
          Object.assign(flight, { from, to })
          flight.animation.forward(0)
        }
        pileAnimation.set(0)
        front.value += direction
        offset.value = { x: 0, y: 0 }
      })
      pileAnimation.forward()
    },
  }
})
