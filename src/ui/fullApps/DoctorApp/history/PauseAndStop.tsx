import { useSignal } from '@preact/signals'

/** One of the two is always chosen. `onPress` hears every press, also of the chosen one. */
export function PauseAndStop({ onPress, idleClass }: { onPress?: () => void; idleClass: string }) {
  const chosen = useSignal('Pause')
  return (
    <div class="flex justify-center gap-[5vw]">
      {['Pause', 'Stop'].map((label) => (
        <button
          key={label}
          type="button"
          aria-pressed={label === chosen.value}
          class={`ink h-44 w-110 rounded-30 border-2 border-primary text-center text-16 font-semibold transition-colors ${label === chosen.value ? 'bg-primary text-white' : idleClass}`}
          onClick={() => {
            chosen.value = label
            onPress?.()
          }}
        >
          {label}
        </button>
      ))}
    </div>
  )
}
