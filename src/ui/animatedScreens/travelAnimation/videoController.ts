import { type ReadonlySignal, useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { useClip } from '@/toolkit/media/player'
import type { PlaceDetails } from './countries'

/** The clip of the place that the signal names, over and over; the place's picture stands in until it plays. */
export function useVideoController(place: ReadonlySignal<PlaceDetails>) {
  const clip = useClip(
    useComputed(() => place.value.videoPath),
    { loop: true },
  )
  const rewind = () => clip.seek(0)
  useEffect(() => {
    // The clip's first moment takes over from the picture at once, not only when it plays.
    clip.element.onloadeddata = rewind
    return place.subscribe(({ imagePath }) => {
      clip.element.poster = imagePath
    })
  }, [])
  /** How much has been played, 0 to 1. */
  const progress = useComputed(() => playedShare(clip.position.value, clip.duration.value))
  return { ...clip, progress, rewind }
}

/** In steps of whole seconds. */
export function playedShare(position: number, duration: number) {
  if (!duration) return 0
  const seconds = Math.floor(duration)
  return seconds ? Math.min(1, Math.floor(position) / seconds) : 1
}
