import { useSignal } from '@preact/signals'
import { Choice } from '../shared/DoctorDesignConfig'

/** Two buttons, one of which is always selected. `onPress` is called on every tap, even on the selected one. */
export function PauseAndStop({ onPress, idleClass }: { onPress?: () => void; idleClass?: string }) {
  const chosen = useSignal('Pause')
  return (
    <div class="flex justify-center gap-[5vw]">
      {['Pause', 'Stop'].map((label) => (
        <Choice
          key={label}
          chosen={label === chosen.value}
          idleClass={idleClass}
          class="h-44 w-110"
          onTap={() => {
            chosen.value = label
            onPress?.()
          }}
        >
          {label}
        </Choice>
      ))}
    </div>
  )
}
