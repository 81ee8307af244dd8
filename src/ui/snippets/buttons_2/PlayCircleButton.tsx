import { useSignal } from '@preact/signals'
import PauseIcon from '~icons/ic/round-pause'
import PlayIcon from '~icons/ic/round-play-arrow'

/** A round button whose icon toggles between play and pause. Taps outside the circle don't count. */
export function PlayCircleButton({ onToggle }: { onToggle: () => void }) {
  const playing = useSignal(false)
  return (
    <div class="flex h-[6.5dvh] min-h-41 w-[35vw] items-center justify-center">
      <button
        type="button"
        aria-label="Play"
        aria-pressed={playing}
        class="ink flex aspect-square h-full max-w-full items-center justify-center rounded-full border border-[#cacccf] text-26 text-[#f4601e]"
        onClick={() => {
          playing.value = !playing.value
          onToggle()
        }}
      >
        {playing.value ? <PauseIcon /> : <PlayIcon />}
      </button>
    </div>
  )
}
