import { useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import PauseIcon from '~icons/ic/round-pause'
import PlayIcon from '~icons/ic/round-play-arrow'

/** A button without a border: a disc whose icon toggles between play and pause, and a text beside it. */
export function PlayDiscButton(props: { children: ComponentChildren; onToggle: () => void }) {
  const playing = useSignal(false)
  return (
    <button
      type="button"
      aria-pressed={playing}
      class="ink flex items-center gap-8 rounded-4 p-8 text-18 text-[#a8aaad]"
      onClick={() => {
        playing.value = !playing.value
        props.onToggle()
      }}
    >
      <span class="flex size-34 items-center justify-center rounded-full bg-[#e9eaf0] text-17 text-[#6c63fc]">
        {playing.value ? <PauseIcon /> : <PlayIcon />}
      </span>
      {props.children}
    </button>
  )
}
