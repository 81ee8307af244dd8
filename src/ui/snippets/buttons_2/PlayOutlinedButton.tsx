import { useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import PlayIcon from '~icons/ic/outline-play-circle'
import PauseIcon from '~icons/ic/round-pause'

/** An outlined button whose icon toggles between play and pause. */
export function PlayOutlinedButton(props: { children: ComponentChildren; onToggle: () => void }) {
  const playing = useSignal(false)
  return (
    <button
      type="button"
      aria-pressed={playing}
      class="ink flex items-center gap-8 rounded-4 border border-black/12 p-16 text-18 text-black/87"
      onClick={() => {
        playing.value = !playing.value
        props.onToggle()
      }}
    >
      <span class="text-22">{playing.value ? <PauseIcon /> : <PlayIcon />}</span>
      {props.children}
    </button>
  )
}
