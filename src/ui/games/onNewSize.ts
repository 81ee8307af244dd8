import { effect, type ReadonlySignal } from '@preact/signals'
import { screenSize } from '@/toolkit/device/screen'

interface Field {
  readonly width: number
  readonly height: number
}

/**
 * Tells when a game's field no longer fits the screen: a phone was turned, or a window drawn larger. While it is played
 * only the width counts, for a phone's browser hides its bar at any moment. Ends with the model that calls it.
 */
export function onNewSize(field: ReadonlySignal<Field>, isPlaying: ReadonlySignal<boolean>, lay: () => void) {
  effect(() => {
    const { width, height } = screenSize.value
    const laid = field.peek()
    if (width !== laid.width || (height !== laid.height && !isPlaying.peek())) lay()
  })
}
