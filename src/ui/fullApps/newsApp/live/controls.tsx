import { PressButton } from '@/toolkit/controls/PressButton'
import type { Player } from '@/toolkit/media/player'
import { SeekBar } from '@/toolkit/media/SeekBar'
import { Waiting } from '@/toolkit/media/Waiting'
import CloseIcon from '~icons/ic/round-close'
import ShrinkIcon from '~icons/ic/round-keyboard-arrow-down'
import PauseIcon from '~icons/ic/round-pause'
import PlayIcon from '~icons/ic/round-play-arrow'

export function FullControls({ player, onShrink }: { player: Player; onShrink: () => void }) {
  return (
    <>
      <button
        type="button"
        aria-label="Shrink"
        class="dims absolute top-8 left-8 flex size-40 items-center justify-center text-36 text-white drop-shadow-[0_0_3px_#0009]"
        onClick={onShrink}
      >
        <ShrinkIcon />
      </button>
      <PlayControls player={player} class="size-44 text-30" />
    </>
  )
}

interface MiniControlsProps {
  player: Player
  title: string
  onExpand: () => void
  onClose: () => void
}

export function MiniControls({ player, title, onExpand, onClose }: MiniControlsProps) {
  return (
    <>
      <button
        type="button"
        aria-label={`Enlarge ${title}`}
        class="absolute inset-0 flex items-end px-10 pb-7 text-13 font-bold"
        onClick={onExpand}
      >
        {title}
      </button>
      <div class="pointer-events-none absolute inset-x-0 top-0 bottom-33 *:pointer-events-auto">
        <PlayControls player={player} class="size-36 text-24" />
      </div>
      <button
        type="button"
        aria-label="Close"
        class="dims absolute top-0 right-0 flex size-36 items-center justify-center text-on-background"
        onClick={onClose}
      >
        <span class="flex size-22 items-center justify-center rounded-full bg-white/80 text-18">
          <CloseIcon />
        </span>
      </button>
    </>
  )
}

/** The seek bar and the play button. The button is hidden until the video's metadata has loaded. */
const PlayControls = ({ player, class: className }: { player: Player; class: string }) => (
  <>
    {/*
      The seek bar, centred on the lower edge of the video. `contain-strict` clips its touch area from 48 to 24 px. It
      also limits what is rendered again when the bar's thumb moves: otherwise, dragging the mini player would be slow.
    */}
    <div class="absolute -inset-x-10 -bottom-12 flex h-24 flex-col justify-center contain-strict">
      <SeekBar
        player={player}
        class="text-primary"
        trackClass="h-4"
        restClass="bg-on-background opacity-50"
        bufferedClass="bg-on-background"
        thumbClass="size-12"
      />
    </div>
    {player.duration.value > 0 && (
      <PressButton
        label={player.playing.value ? 'Pause' : 'Play'}
        class={`absolute inset-x-0 bottom-16 mx-auto flex items-center justify-center rounded-full bg-white/50 ${className}`}
        onPress={player.toggle}
      >
        {player.playing.value ? <PauseIcon /> : <PlayIcon />}
      </PressButton>
    )}
    <Waiting player={player} class={`inset-x-0 bottom-16 mx-auto text-white ${className}`} />
  </>
)
