import { effect, type ReadonlySignal } from '@preact/signals'
import { screenSize } from '@/toolkit/device/screen'

interface Field {
  readonly width: number
  readonly height: number
}

/**
 * Calls `callback` when the game's field no longer fits the screen, because the phone was rotated or the window
 * resized. During play, only a new width counts, as mobile browsers change the height whenever they hide or show the
 * address bar. Disposed with the model that calls this function.
 */
export function onNewSize(
  field: ReadonlySignal<Field>,
  isPlaying: ReadonlySignal<boolean>,
  callback: () => void,
) {
  effect(() => {
    const { width, height } = screenSize.value
    const current = field.peek()
    if (width !== current.width || (height !== current.height && !isPlaying.peek())) callback()
  })
}
