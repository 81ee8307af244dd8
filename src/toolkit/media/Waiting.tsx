import { ProgressRing } from '@/toolkit/controls/ProgressRing'
import type { Player } from './player'

/** A ring that turns while what shall play waits for more of its file. A short wait does not show. */
export function Waiting({ player, class: className }: { player: Player; class: string }) {
  return (
    player.waiting.value && (
      <span
        class={`pointer-events-none absolute transition-opacity delay-300 starting:opacity-0 ${className}`}
      >
        <ProgressRing class="size-full" />
      </span>
    )
  )
}
