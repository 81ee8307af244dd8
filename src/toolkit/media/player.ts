import { batch, type ReadonlySignal, signal } from '@preact/signals'
import { useEffect, useMemo } from 'preact/hooks'
import { bufferedUntil } from './buffered'
import { useErrorSnackBar } from './failure'
import { type MediaInfo, useLockScreen } from './lockScreen'

/** Events on which `read` updates the signals. */
const STATE_EVENTS =
  'play pause playing waiting canplay timeupdate seeking durationchange progress suspend emptied error'.split(
    ' ',
  )

export type Player = ReturnType<typeof createPlayer>

/** Wraps an `<audio>` or `<video>` element and exposes its state as signals. All times are in seconds. */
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
  for (const event of STATE_EVENTS) element.addEventListener(event, read)

  const seek = (seconds: number) => {
    element.currentTime = seconds
    read()
  }
  const reload = () => {
    const lastPosition = position.peek()
    element.load()
    seek(lastPosition)
  }
  /** Whether `reconnect` resumes playback: true after `play()`, until something other than an error pauses it. */
  let shouldPlay = false
  element.addEventListener('pause', () => {
    if (!element.error) shouldPlay = false
  })
  const play = () => {
    shouldPlay = true
    // A file that failed to load before may be available now.
    if (failed.peek()) reload()
    // Browsers reject `play()` for a sound before the user's first touch, and for any clip in power-saving mode.
    // `playing` then stays false.
    element.play().catch(() => {})
  }
  const pause = () => element.pause()
  /** Loads a failed file again when the device is back online, and resumes playback if it was meant to play. */
  const reconnect = () => {
    if (failed.peek()) (shouldPlay ? play : reload)()
  }
  addEventListener('online', reconnect)

  return {
    /** For properties without a signal, such as a clip's `videoWidth`. */
    element,
    playing,
    /** Whether playback has stopped until more of the file has loaded. */
    waiting,
    failed,
    /** Updated about four times a second, or on every frame while a seek bar is shown. */
    position,
    /** 0 until the file's metadata has loaded. From then on a clip's width and height are known, too. */
    duration,
    /** The position up to which playback can continue without waiting. */
    buffered,
    read,
    play,
    pause,
    toggle: () => (playing.peek() ? pause() : play()),
    seek,
    dispose() {
      removeEventListener('online', reconnect)
      pause()
      // Without this, the element would go on loading the file.
      element.removeAttribute('src')
      element.load()
    },
  }
}

function usePlayer<Media extends HTMLMediaElement>(
  create: () => Media,
  file: string | ReadonlySignal<string>,
  info: MediaInfo,
) {
  const player = useMemo(() => createPlayer(create()), [])
  useEffect(() => {
    const load = (url: string) => {
      player.element.src = url
    }
    if (typeof file !== 'string') return file.subscribe(load)
    load(file)
  }, [file])
  useLockScreen(player, info)
  useEffect(() => player.dispose, [])
  return player
}

/**
 * Creates a player for a sound. Playback starts with `play()` and ends when the component unmounts. A sound with a
 * title also appears on the phone's lock screen. If the file can't be loaded, a snack bar says so.
 */
export function useSound(file: string | ReadonlySignal<string>, info: MediaInfo = {}) {
  const player = usePlayer(
    () => Object.assign(document.createElement('audio'), { preload: 'auto' }),
    file,
    info,
  )
  useErrorSnackBar(player, info.title ? `“${info.title}”` : 'The sound')
  return player
}

/**
 * Creates a player for a clip, to be shown with `<Clip>`. Playback ends when the component unmounts. A clip without a
 * title is muted, so that browsers let it start without a touch. One with a title has sound, and also appears on the
 * phone's lock screen.
 */
export const useClip = (
  file: string | ReadonlySignal<string>,
  { loop = false, ...info }: MediaInfo & { loop?: boolean } = {},
) =>
  usePlayer(
    () =>
      Object.assign(document.createElement('video'), {
        preload: 'auto',
        muted: !info.title,
        playsInline: true,
        loop,
      }),
    file,
    info,
  )
