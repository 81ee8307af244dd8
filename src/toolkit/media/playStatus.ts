import { effect, useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import type { Player } from './player'

/**
 * Whether the song is meant to play. The phone's own controls and a file that fails change it, the song's end does not:
 * from there it plays on as soon as it is taken back.
 */
export function usePlayStatus(song: Player) {
  const playStatus = useSignal(false)
  useEffect(() => {
    // An effect that waits for the next frame would let a tap find the old state.
    const unfollow = effect(() => {
      if (song.playing.value) playStatus.value = true
      else if (!song.element.ended) playStatus.value = false
    })
    const playOn = () => {
      if (playStatus.peek() && song.element.paused && !song.element.ended) song.play()
    }
    song.element.addEventListener('seeked', playOn)
    return () => {
      unfollow()
      song.element.removeEventListener('seeked', playOn)
    }
  }, [])
  const playOrPause = () => {
    if (!playStatus.peek()) return song.play()
    song.pause()
    playStatus.value = false
  }
  return { playStatus, playOrPause }
}
