import { useSignalEffect } from '@preact/signals'
import { showSnackBar } from '@/toolkit/pages/snackBars'
import type { Player } from './player'

/** Shows a snack bar when the player's file can't be loaded. The message calls the file `name`, such as "The video". */
export function useErrorSnackBar(player: Player, name: string) {
  useSignalEffect(() => {
    if (!player.failed.value) return
    const { localName, error } = player.element
    const message = player.duration.peek() ? 'A stream error occurred' : `Error loading ${localName} source`
    console.log(`${message}: ${error?.message}`)
    showSnackBar(
      navigator.onLine
        ? `${name} could not be loaded.`
        : `You are offline: ${name} will come with the connection.`,
    )
  })
}
