import { computed, createModel, effect, signal } from '@preact/signals'
import { createAnimation } from '@/toolkit/motion/animation'
import { easeInOut, mix } from '@/toolkit/motion/curves'
import { createWait } from '@/toolkit/motion/wait'
import { detailsPlaces, videoCardPlace, videoCardStart } from './places'
import { recipes } from './recipes'

const videoCardEntryDuration = 775
const videoCardMoveDuration = 600
const inBetweenCardSliderDurationDifference = 225

export type CardStack = InstanceType<typeof CardStack>

/** The stack of picture cards, and a details card for each recipe. Only the top recipe's details are on the screen. */
export const CardStack = createModel(() => {
  const last = recipes.length - 1
  const videoCards = recipes.map((_, index) => createMover(videoCardStart(last - index)))
  const details = recipes.map(() => createMover(detailsPlaces.waiting))
  const currentTopVideoCardIndex = signal(last)
  let arrival = createWait()

  /** Rebuilds the stack: the cards in view fly in one by one, lowest first, then the details of the top card. */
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

  /** Throws the top card off the screen, and moves all others up one place. */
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

/** Creates an animated `place`. Each movement starts from the current place, even if the previous one hasn't ended. */
function createMover<Key extends string>(start: Record<Key, number>) {
  const controller = createAnimation(1)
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
