import { computed, createModel, effect, signal } from '@preact/signals'
import { createController } from '@/toolkit/motion/controller'
import { easeInOut, mix } from '@/toolkit/motion/curves'
import { createWait } from '@/toolkit/motion/wait'
import { detailsPlaces, videoCardPlace, videoCardStart } from './places'
import { recipes } from './recipes'

const videoCardEntryDuration = 775
const videoCardMoveDuration = 600
const inBetweenCardSliderDurationDifference = 225

export type CardStack = InstanceType<typeof CardStack>

/** The recipes' pictures in a stack, and for each its details, of which the top one's are shown. */
export const CardStack = createModel(() => {
  const last = recipes.length - 1
  const videoCards = recipes.map((_, index) => createMover(videoCardStart(last - index)))
  const details = recipes.map(() => createMover(detailsPlaces.waiting))
  const currentTopVideoCardIndex = signal(last)
  let arrival = createWait()

  /** The visible cards fly in, the lowest first; then the details of the top one. */
  const startAnimation = async () => {
    arrival.end()
    arrival = createWait()
    const { wait } = arrival
    currentTopVideoCardIndex.value = last
    for (const [index, card] of videoCards.entries()) card.put(videoCardStart(last - index))
    for (const [index, card] of details.entries())
      card.put(index === last ? detailsPlaces.start : detailsPlaces.waiting)

    for (const [index, card] of videoCards.entries()) {
      const place = videoCardPlace(last - index)
      if (!place.opacity) {
        card.put(place)
        continue
      }
      card.go(place, videoCardEntryDuration)
      await wait(inBetweenCardSliderDurationDifference)
    }
    details[last]?.go(detailsPlaces.shown, videoCardMoveDuration)
  }

  /** The top card leaves, and all others move up one place. */
  const throwVideoCard = (index: number) => {
    if (index !== currentTopVideoCardIndex.peek()) return
    arrival.end()
    currentTopVideoCardIndex.value = index - 1
    for (const [below, card] of videoCards.slice(0, index + 1).entries())
      card.go(videoCardPlace(index - 1 - below), videoCardMoveDuration)
    details[index]?.go(detailsPlaces.gone, videoCardMoveDuration)
    details[index - 1]?.go(detailsPlaces.shown, videoCardMoveDuration)
  }

  effect(() => () => {
    arrival.end()
    for (const card of [...videoCards, ...details]) card.dispose()
  })
  return {
    videoCardPlaces: videoCards.map((card) => card.place),
    detailsPlaces: details.map((card) => card.place),
    currentTopVideoCardIndex,
    startAnimation,
    throwVideoCard,
  }
})

/** Moves from place to place; a new way cuts the last one short. */
function createMover<Key extends string>(start: Record<Key, number>) {
  const controller = createController(1)
  const way = signal({ from: start, to: start })
  const place = computed(() => {
    const { from, to } = way.value
    const gone = easeInOut(controller.progress.value)
    const place = { ...to }
    for (const key in to) place[key] = mix(from[key], to[key], gone)
    return place
  })
  return {
    place,
    put(place: Record<Key, number>) {
      controller.stop()
      way.value = { from: place, to: place }
    },
    go(to: Record<Key, number>, duration: number) {
      way.value = { from: place.peek(), to }
      controller.set(0)
      controller.to(1, duration)
    },
    dispose: controller.dispose,
  }
}
