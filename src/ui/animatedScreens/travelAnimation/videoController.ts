import { effect, type ReadonlySignal, useComputed } from '@preact/signals'
import { useEffect, useMemo } from 'preact/hooks'
import { useClip } from '@/toolkit/media/player'
import type { PlaceDetails } from './countries'
import { loadedPicture } from './pictures'
import { playedFraction } from './playedFraction'

/** Returns a looping player for the clip of `place`. Until the clip has loaded, the place's picture is shown. */
export function useVideoController(place: ReadonlySignal<PlaceDetails>) {
  const clip = useClip(
    useComputed(() => place.value.videoPath),
    { loop: true },
  )
  // Don't load a clip before its picture has loaded.
  useMemo(() => {
    clip.element.preload = 'none'
  }, [])
  const rewind = () => clip.seek(0)
  useEffect(() => {
    // `rewind` seeks, which replaces the picture with the clip's first frame at once, even if the clip isn't playing
    // yet.
    clip.element.onloadeddata = rewind
    return effect(() => {
      clip.element.poster = loadedPicture(place.value.imagePath)
      if (clip.element.poster) clip.element.preload = 'auto'
    })
  }, [])
  /** How much of the clip has been played, 0 to 1. */
  const progress = useComputed(() => playedFraction(clip.position.value, clip.duration.value))
  return { ...clip, progress, rewind }
}
