import { effect } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import type { Player } from './player'

/** Details of a sound or clip that the phone's media controls show, for instance on the lock screen. */
export interface MediaInfo {
  title?: string
  artist?: string
  /** URL of the cover picture. */
  picture?: string
}

/** The player that started last. The phone's media controls show and operate it. */
let activePlayer: Player | undefined

/** Logs an error instead of throwing it: a browser that supports only part of the API must not stop the music. */
function attempt(action: () => void) {
  try {
    action()
  } catch (error) {
    console.warn(error)
  }
}

/** Shows a player with a `title` on the phone's lock screen, with controls to play, pause and seek. */
export function useLockScreen(player: Player, { title, artist, picture }: MediaInfo) {
  useEffect(() => {
    if (!title) return
    const session = navigator.mediaSession
    const updatePosition = () => {
      const { duration, currentTime: position } = player.element
      if (activePlayer === player && Number.isFinite(duration))
        session.setPositionState({ duration, position: Math.min(position, duration) })
    }
    const showControls = () => {
      session.metadata = new MediaMetadata({ title, artist, artwork: picture ? [{ src: picture }] : [] })
      session.setActionHandler('play', player.play)
      session.setActionHandler('pause', player.pause)
      session.setActionHandler('seekto', ({ seekTime }) => player.seek(seekTime ?? 0))
      updatePosition()
    }
    const unsubscribe = effect(() => {
      if (player.playing.value) {
        activePlayer = player
        attempt(showControls)
      }
      if (activePlayer === player) session.playbackState = player.playing.value ? 'playing' : 'paused'
    })
    const events = ['seeked', 'playing', 'pause', 'durationchange'] as const
    for (const event of events) player.element.addEventListener(event, updatePosition)
    return () => {
      unsubscribe()
      for (const event of events) player.element.removeEventListener(event, updatePosition)
      if (activePlayer !== player) return
      activePlayer = undefined
      session.metadata = null
      session.playbackState = 'none'
      for (const action of ['play', 'pause', 'seekto'] as const)
        attempt(() => session.setActionHandler(action, null))
    }
  }, [title, artist, picture])
}
