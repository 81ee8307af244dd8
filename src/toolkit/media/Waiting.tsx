import { Spinner } from '@/toolkit/controls/Spinner'
import type { Player } from './player'

/** A `Spinner` for when the player waits for data. It appears after 300 ms, so not on short waits. */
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
