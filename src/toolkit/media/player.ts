import { batch, type ReadonlySignal, signal } from '@preact/signals'
import { useEffect, useMemo } from 'preact/hooks'
import { bufferedUntil } from './buffered'
import { useFailureLine } from './failure'
import { type About, useLockScreen } from './lockScreen'

/** After these something may read differently. Headphones that are unplugged and the phone's own controls pause, too. */
const NEWS =
  'play pause playing waiting canplay timeupdate seeking durationchange progress suspend emptied error'.split(
    ' ',
  )

export type Player = ReturnType<typeof createPlayer>

/** What an element plays, as signals. All times are seconds. */
function createPlayer<Media extends HTMLMediaElement>(element: Media) {
  const playing = signal(false)
  const waiting = signal(false)
  const failed = signal(false)
  const position = signal(0)
  const duration = signal(0)
  const buffered = signal(0)
  const read = () =>
    batch(() => {
      failed.value = element.error !== null
      playing.value = !element.paused && !element.error
      waiting.value = playing.value && element.readyState < HTMLMediaElement.HAVE_FUTURE_DATA
      position.value = element.currentTime
      duration.value = Number.isFinite(element.duration) ? element.duration : 0
      buffered.value = bufferedUntil(element.buffered, element.currentTime)
    })
  for (const news of NEWS) element.addEventListener(news, read)

  const seek = (to: number) => {
    element.currentTime = to
    read()
  }
  const loadAgain = () => {
    const reached = position.peek()
    element.load()
    seek(reached)
  }
  /** Outlasts a failure, but not headphones that are pulled out. */
  let shallPlay = false
  element.addEventListener('pause', () => {
    if (!element.error) shallPlay = false
  })
  const play = () => {
    shallPlay = true
    // What could not be loaded may come by now.
    if (failed.peek()) loadAgain()
    // Browsers refuse a sound before the first touch, and phones that save power any clip: `playing` stays false.
    element.play().catch(() => {})
  }
  const pause = () => element.pause()
  /** With a connection, what has failed comes after all, and goes on if it was to play. */
  const reconnect = () => {
    if (failed.peek()) (shallPlay ? play : loadAgain)()
  }
  addEventListener('online', reconnect)

  return {
    /** For what the signals don't tell, such as the size of a clip's picture. */
    element,
    playing,
    /** It plays as soon as more of the file has come. */
    waiting,
    failed,
    /** Four times a second; a seek bar makes it follow each frame. */
    position,
    /** 0 until it is known; from then on a clip has its size as well. */
    duration,
    /** How far it can be played on without waiting. */
    buffered,
    read,
    play,
    pause,
    toggle: () => (playing.peek() ? pause() : play()),
    seek,
    dispose() {
      removeEventListener('online', reconnect)
      pause()
      // Else it would go on loading.
      element.removeAttribute('src')
      element.load()
    },
  }
}

function usePlayer<Media extends HTMLMediaElement>(
  create: () => Media,
  file: string | ReadonlySignal<string>,
  about: About,
) {
  const player = useMemo(() => createPlayer(create()), [])
  useEffect(() => {
    const load = (address: string) => {
      player.element.src = address
    }
    if (typeof file !== 'string') return file.subscribe(load)
    load(file)
  }, [file])
  useLockScreen(player, about)
  useEffect(() => player.dispose, [])
  return player
}

/**
 * A sound that ends with its component. It waits for `play`. With a title, the phone's lock screen shows it, too. If it
 * can't come, a line says so.
 */
export function useSound(file: string | ReadonlySignal<string>, about: About = {}) {
  const player = usePlayer(
    () => Object.assign(document.createElement('audio'), { preload: 'auto' }),
    file,
    about,
  )
  useFailureLine(player, about.title ? `“${about.title}”` : 'The sound')
  return player
}

/**
 * A clip for `<Clip>`, which ends with its component. It is mute, so that it may start without a touch; one with a
 * title is a film of its own, with its sound and a place on the phone's lock screen.
 */
export const useClip = (
  file: string | ReadonlySignal<string>,
  { loop = false, ...about }: About & { loop?: boolean } = {},
) =>
  usePlayer(
    () =>
      Object.assign(document.createElement('video'), {
        preload: 'auto',
        muted: !about.title,
        playsInline: true,
        loop,
      }),
    file,
    about,
  )
