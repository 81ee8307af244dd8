import { useNavigation } from '@/toolkit/pages/navigation'
import { showResetPinDialog } from '../shared/resetPinDialog'

/** The label above a PIN field, with a button for users who have forgotten their PIN. */
export function PinLabel({ class: className = '' }: { class?: string }) {
  const navigation = useNavigation()
  return (
    <div class={`flex items-center justify-between ${className}`}>
      Transaction Pin
      <button
        type="button"
        class="dims -my-8 py-8 text-primary-container underline"
        onClick={() => showResetPinDialog(navigation)}
      >
        Reset-Pin ?
      </button>
    </div>
  )
}
