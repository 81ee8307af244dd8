import { effect } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import type { Player } from './player'

/** What the phone's media controls show about a sound or clip while the screen is locked or another app is open. */
export interface About {
  title?: string
  artist?: string
  /** URL of the cover picture. */
  picture?: string
}

/** The player that started last. The phone's media controls belong to it. */
let holder: Player | undefined

/** Logs an error instead of throwing it: a browser that supports only part of the API must not stop the music. */
function attempt(step: () => void) {
  try {
    step()
  } catch (error) {
    console.warn(error)
  }
}

/** Shows a player with a `title` on the phone's lock screen, with controls to play, pause and seek. */
export function useLockScreen(player: Player, { title, artist, picture }: About) {
  useEffect(() => {
    if (!title) return
    const session = navigator.mediaSession
    const tellPlace = () => {
      const { duration, currentTime: position } = player.element
      if (holder === player && Number.isFinite(duration))
        session.setPositionState({ duration, position: Math.min(position, duration) })
    }
    const show = () => {
      session.metadata = new MediaMetadata({ title, artist, artwork: picture ? [{ src: picture }] : [] })
      session.setActionHandler('play', player.play)
      session.setActionHandler('pause', player.pause)
      session.setActionHandler('seekto', ({ seekTime }) => player.seek(seekTime ?? 0))
      tellPlace()
    }
    const unfollow = effect(() => {
      if (player.playing.value) {
        holder = player
        attempt(show)
      }
      if (holder === player) session.playbackState = player.playing.value ? 'playing' : 'paused'
    })
    const steps = ['seeked', 'playing', 'pause', 'durationchange'] as const
    for (const step of steps) player.element.addEventListener(step, tellPlace)
    return () => {
      unfollow()
      for (const step of steps) player.element.removeEventListener(step, tellPlace)
      if (holder !== player) return
      holder = undefined
      session.metadata = null
      session.playbackState = 'none'
      for (const action of ['play', 'pause', 'seekto'] as const)
        attempt(() => session.setActionHandler(action, null))
    }
  }, [title, artist, picture])
}
