import { useComputed, useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { countries } from './countries'
import { LIFT_MS, PANEL_AT_DETAILS, PANEL_MS, STORY_MS } from './transitions'
import { useVideoController } from './videoController'

export type Travel = ReturnType<typeof useTravel>

/** The state of the screen: the current country, its current place, and how far its card is open. */
export function useTravel() {
  const navigation = useNavigation()

  const currentCountryIndex = useSignal(0)
  const currentPlaceIndexes = useSignal(countries.map(() => 0))
  /** The index of the country whose card is open, or -1. */
  const detailsCountryIndex = useSignal(-1)

  const country = useComputed(() => countries[currentCountryIndex.value] ?? countries[0])
  /** The place that each country's card shows. */
  const currentPlaces = useComputed(() =>
    countries.map(({ places }, index) => places[currentPlaceIndexes.value[index] ?? 0] ?? places[0]),
  )
  const place = useComputed(() => currentPlaces.value[currentCountryIndex.value] ?? country.value.places[0])
  const topLayerVideoController = useVideoController(place)

  const animationController = useAnimation(LIFT_MS)
  const whiteLayerAnimationController = useAnimation(PANEL_MS)
  const placeDetailsOpacityAnimationController = useAnimation(500)
  const placeStoryViewAnimationController = useAnimation(STORY_MS)

  /**
   * Whether the opened card and its details respond to taps: not before the card starts to grow, and not while it
   * closes.
   */
  const isDetailsContainerActive = useComputed(
    () => animationController.progress.value > 0.15 && animationController.phase.value !== 'reverse',
  )
  const isStoryView = useComputed(() => placeStoryViewAnimationController.phase.value === 'atEnd')

  const moveToDetailsContainer = async () => {
    if (detailsCountryIndex.peek() !== -1) return
    topLayerVideoController.rewind()
    topLayerVideoController.play()
    detailsCountryIndex.value = currentCountryIndex.peek()
    animationController.forward()
    whiteLayerAnimationController.set(0)
    await whiteLayerAnimationController.to(PANEL_AT_DETAILS)
    placeDetailsOpacityAnimationController.forward()
  }

  const closeDetails = async () => {
    topLayerVideoController.rewind()
    topLayerVideoController.pause()
    whiteLayerAnimationController
      .forward(PANEL_AT_DETAILS)
      .then(() => placeDetailsOpacityAnimationController.reverse())
    await animationController.reverse()
    detailsCountryIndex.value = -1
  }

  /**
   * Goes back one step: from the story to the details, from the details to the row of cards, or from the row to the
   * previous page.
   */
  const backToHomeContainer = () => {
    const story = placeStoryViewAnimationController.phase.peek()
    if (story === 'atEnd' || story === 'forward') {
      topLayerVideoController.rewind()
      placeStoryViewAnimationController.reverse()
    } else if (animationController.phase.peek() === 'atEnd') closeDetails()
    else navigation.pop()
  }

  /** Opens the story, and restarts the clip: if it were near its end, the next place would follow at once. */
  const moveToStoryView = () => {
    topLayerVideoController.rewind()
    placeStoryViewAnimationController.forward()
  }

  const playNextCountryPlaceVideo = () => {
    const { places } = country.peek()
    currentPlaceIndexes.value = currentPlaceIndexes
      .peek()
      .map((placeIndex, index) =>
        index === currentCountryIndex.peek() ? (placeIndex + 1) % places.length : placeIndex,
      )
    topLayerVideoController.rewind()
    topLayerVideoController.play()
  }

  // While the details are open, the clip loops. In the full-screen story, the next place follows when the clip ends.
  useEffect(() => {
    const clip = topLayerVideoController.element
    clip.addEventListener('ended', playNextCountryPlaceVideo)
    return isStoryView.subscribe((story) => {
      clip.loop = !story
    })
  }, [])

  return {
    currentCountryIndex,
    currentPlaceIndexes,
    currentPlaces,
    detailsCountryIndex,
    country,
    place,
    topLayerVideoController,
    animationController,
    whiteLayerAnimationController,
    placeDetailsOpacityAnimationController,
    placeStoryViewAnimationController,
    isDetailsContainerActive,
    isStoryView,
    moveToDetailsContainer,
    moveToStoryView,
    playNextCountryPlaceVideo,
    backToHomeContainer,
  }
}
