import { computed, createModel, effect, signal } from '@preact/signals'
import { createAnimation } from '@/toolkit/motion/animation'
import { easeInOut, mix } from '@/toolkit/motion/curves'
import { createWait } from '@/toolkit/motion/wait'
import { detailsPositions, videoCardPosition, videoCardStart } from './positions'
import { recipes } from './recipes'

const videoCardEntryDuration = 775
const videoCardMoveDuration = 600
const inBetweenCardSliderDurationDifference = 225

export type CardStack = InstanceType<typeof CardStack>

/** The stack of picture cards, and a details card for each recipe. Only the top recipe's details are on the screen. */
export const CardStack = createModel(() => {
  const last = recipes.length - 1
  const videoCards = recipes.map((_, index) => createAnimatedPosition(videoCardStart(last - index)))
  const details = recipes.map(() => createAnimatedPosition(detailsPositions.waiting))
  const currentTopVideoCardIndex = signal(last)
  let entrance = createWait()

  /** Rebuilds the stack: the visible cards fly in one by one, the top card last, followed by its details. */
  const startAnimation = async () => {
    entrance.end()
    entrance = createWait()
    const { wait } = entrance
    currentTopVideoCardIndex.value = last
    for (const [index, card] of videoCards.entries()) card.jump(videoCardStart(last - index))
    for (const [index, card] of details.entries())
      card.jump(index === last ? detailsPositions.start : detailsPositions.waiting)

    for (const [index, card] of videoCards.entries()) {
      const position = videoCardPosition(last - index)
      if (!position.opacity) {
        card.jump(position)
        continue
      }
      card.go(position, videoCardEntryDuration)
      await wait(inBetweenCardSliderDurationDifference)
    }
    details[last]?.go(detailsPositions.shown, videoCardMoveDuration)
  }

  /** Throws the top card off the screen, and moves all others up by one position. */
  const throwVideoCard = (index: number) => {
    if (index !== currentTopVideoCardIndex.peek()) return
    entrance.end()
    currentTopVideoCardIndex.value = index - 1
    for (const [cardIndex, card] of videoCards.slice(0, index + 1).entries())
      card.go(videoCardPosition(index - 1 - cardIndex), videoCardMoveDuration)
    details[index]?.go(detailsPositions.removed, videoCardMoveDuration)
    details[index - 1]?.go(detailsPositions.shown, videoCardMoveDuration)
  }

  effect(() => () => {
    entrance.end()
    for (const card of [...videoCards, ...details]) card.dispose()
  })
  return {
    videoCardPositions: videoCards.map((card) => card.position),
    detailsPositions: details.map((card) => card.position),
    currentTopVideoCardIndex,
    startAnimation,
    throwVideoCard,
  }
})

/** Creates an animated `position`. `go` starts at the current position, even if it interrupts a movement. */
function createAnimatedPosition<Key extends string>(start: Record<Key, number>) {
  const controller = createAnimation(1)
  const movement = signal({ from: start, to: start })
  const position = computed(() => {
    const { from, to } = movement.value
    const progress = easeInOut(controller.progress.value)
    const current = { ...to }
    for (const key in to) current[key] = mix(from[key], to[key], progress)
    return current
  })
  return {
    position,
    jump(to: Record<Key, number>) {
      controller.stop()
      movement.value = { from: to, to }
    },
    go(to: Record<Key, number>, duration: number) {
      movement.value = { from: position.peek(), to }
      controller.set(0)
      controller.to(1, duration)
    },
    dispose: controller.dispose,
  }
}
