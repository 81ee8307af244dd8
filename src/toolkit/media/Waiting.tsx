import { Spinner } from '@/toolkit/controls/Spinner'
import type { Player } from './player'

/** Shows a `Spinner` while the player waits for data, but only after 300 ms, so that short waits show none. */
export function Waiting({ player, class: className }: { player: Player; class: string }) {
  return (
    player.waiting.value && (
      <span
        class={`pointer-events-none absolute transition-opacity delay-300 starting:opacity-0 ${className}`}
      >
        <Spinner class="size-full" />
      </span>
    )
  )
}
