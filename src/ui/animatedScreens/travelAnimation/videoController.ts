import { type ReadonlySignal, signal } from '@preact/signals'
import { useEffect, useMemo } from 'preact/hooks'
import type { PlaceDetails } from './countries'

export type VideoController = ReturnType<typeof createVideoController>

/** A place's clip. It is mute, so that it may start by itself; the place's picture stands in until it plays. */
function createVideoController() {
  const element = document.createElement('video')
  Object.assign(element, { muted: true, playsInline: true, loop: true, preload: 'auto' })
  element.className = 'size-full object-cover'
  const progress = signal(0)
  element.ontimeupdate = () => {
    progress.value = playedShare(element.currentTime, element.duration)
  }

  const rewind = () => {
    element.currentTime = 0
  }
  // The clip's first moment takes over from the picture at once, not only when it plays.
  element.onloadeddata = rewind

  const show = ({ videoPath, imagePath }: PlaceDetails) => {
    progress.value = 0
    element.poster = imagePath
    element.src = videoPath
  }

  return {
    element,
    /** How much has been played, 0 to 1, in steps of whole seconds. */
    progress,
    show,
    play() {
      // Refused by a phone that saves power, or by a clip that can't be read: its picture stays.
      element.play().catch(() => {})
    },
    pause: () => element.pause(),
    rewind,
    dispose() {
      element.pause()
      element.removeAttribute('src')
      element.load()
    },
  }
}

export function playedShare(position: number, duration: number) {
  if (Number.isNaN(duration)) return 0
  const seconds = Math.floor(duration)
  return seconds ? Math.min(1, Math.floor(position) / seconds) : 1
}

/** The clip of the place that the signal names; it ends with its component. */
export function useVideoController(place: ReadonlySignal<PlaceDetails>) {
  const controller = useMemo(createVideoController, [])
  useEffect(() => {
    const unfollow = place.subscribe(controller.show)
    return () => {
      unfollow()
      controller.dispose()
    }
  }, [])
  return controller
}
