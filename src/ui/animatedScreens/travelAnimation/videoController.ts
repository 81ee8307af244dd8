import { effect, type ReadonlySignal, useComputed } from '@preact/signals'
import { useEffect, useMemo } from 'preact/hooks'
import { useClip } from '@/toolkit/media/player'
import type { PlaceDetails } from './countries'
import { wholePicture } from './pictures'
import { playedShare } from './playedShare'

/** The clip of the place that the signal names, over and over; the place's picture stands in until it plays. */
export function useVideoController(place: ReadonlySignal<PlaceDetails>) {
  const clip = useClip(
    useComputed(() => place.value.videoPath),
    { loop: true },
  )
  // The pictures come first.
  useMemo(() => {
    clip.element.preload = 'none'
  }, [])
  const rewind = () => clip.seek(0)
  useEffect(() => {
    // The clip's first moment takes over from the picture at once, not only when it plays.
    clip.element.onloadeddata = rewind
    return effect(() => {
      clip.element.poster = wholePicture(place.value.imagePath)
      if (clip.element.poster) clip.element.preload = 'auto'
    })
  }, [])
  /** How much has been played, 0 to 1. */
  const progress = useComputed(() => playedShare(clip.position.value, clip.duration.value))
  return { ...clip, progress, rewind }
}
