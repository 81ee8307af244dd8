import { useComputed, useSignal } from '@preact/signals'
import { usePager } from '@/toolkit/controls/Pager'
import { useAnimation } from '@/toolkit/motion/animation'
import { useWait } from '@/toolkit/motion/wait'
import { tracks } from './tracks'

/** The open track, and the controllers of the animations that open it, turn its picture over, and close it. */
export type Player = ReturnType<typeof usePlayer>

export function usePlayer() {
  const selectedDragCardAnimationController = useAnimation(500)
  const currentSelectedTrackAnimationController = useAnimation(800)
  const currentTrackContentAnimationController = useAnimation(800)
  const currentTrackBackButtonAnimationController = useAnimation(500, { reverseDuration: 100 })
  const albumDetailsAnimationController = useAnimation(600)
  const albumDetailsContentAnimationController = useAnimation(600)
  const pageController = usePager(tracks.length)
  const currentTrackIndex = useSignal(-1)
  const isTrackOpen = useComputed(() => currentTrackIndex.value >= 0)
  const isClosing = useSignal(false)
  const wait = useWait()

  /**
   * Opens a track if its card is in the middle: the cards move down, the track's panel grows from its card, and the
   * panel's rows appear.
   */
  const openCurrentTrack = async (index: number) => {
    const isInMiddle = () => pageController.position.peek() === index
    if (!isInMiddle()) return
    await selectedDragCardAnimationController.forward()
    // The user may have swiped to another card while the cards were moving down.
    if (!isInMiddle()) return selectedDragCardAnimationController.reverse()
    currentTrackIndex.value = index
    currentSelectedTrackAnimationController.forward()
    await wait(375)
    if (isClosing.peek()) return
    currentTrackBackButtonAnimationController.forward()
    currentTrackContentAnimationController.forward()
  }

  const closeCurrentTrack = async () => {
    if (isClosing.peek()) return
    isClosing.value = true
    currentTrackContentAnimationController.reverse()
    currentTrackBackButtonAnimationController.reverse()
    // If the picture is still turning over, turn it back, so that the next track doesn't show its album at first.
    albumDetailsContentAnimationController.reverse()
    albumDetailsAnimationController.reverse()
    await wait(500)
    await currentSelectedTrackAnimationController.reverse()
    isClosing.value = false
    currentTrackIndex.value = -1
    selectedDragCardAnimationController.reverse()
  }

  const showAlbum = async () => {
    if (isClosing.peek()) return
    albumDetailsAnimationController.forward()
    await wait(300)
    const { phase } = albumDetailsAnimationController
    if (phase.peek() === 'forward' || phase.peek() === 'atEnd')
      albumDetailsContentAnimationController.forward()
  }

  const showPicture = async () => {
    albumDetailsContentAnimationController.reverse()
    await wait(300)
    albumDetailsAnimationController.reverse()
  }

  /**
   * Goes back one step: from the album to the picture, or from the track to the cards. Returns whether the screen may
   * close.
   */
  const onBackButtonPress = () => {
    if (!isTrackOpen.peek()) return true
    if (albumDetailsAnimationController.phase.peek() === 'atEnd') showPicture()
    else closeCurrentTrack()
    return false
  }

  return {
    selectedDragCardAnimationController,
    currentSelectedTrackAnimationController,
    currentTrackContentAnimationController,
    currentTrackBackButtonAnimationController,
    albumDetailsAnimationController,
    albumDetailsContentAnimationController,
    pageController,
    currentTrackIndex,
    isTrackOpen,
    openCurrentTrack,
    showAlbum,
    showPicture,
    onBackButtonPress,
  }
}
