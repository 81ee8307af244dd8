import { effect, useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import type { Player } from './player'

/**
 * Returns `playStatus`, a signal that is true while the song is meant to play. The phone's media controls and playback
 * errors change it, but the end of the song does not: if the user seeks back from there, playback continues.
 */
export function usePlayStatus(song: Player) {
  const playStatus = useSignal(false)
  useEffect(() => {
    // Not `useSignalEffect`, which runs only after the next frame: a tap before that would read the old state.
    const unsubscribe = effect(() => {
      if (song.playing.value) playStatus.value = true
      else if (!song.element.ended) playStatus.value = false
    })
    const resume = () => {
      if (playStatus.peek() && song.element.paused && !song.element.ended) song.play()
    }
    song.element.addEventListener('seeked', resume)
    return () => {
      unsubscribe()
      song.element.removeEventListener('seeked', resume)
    }
  }, [])
  const playOrPause = () => {
    if (!playStatus.peek()) return song.play()
    song.pause()
    playStatus.value = false
  }
  return { playStatus, playOrPause }
}
