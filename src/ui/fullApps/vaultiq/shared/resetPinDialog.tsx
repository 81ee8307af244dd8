import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'

/** Asks for the password that a new PIN would need. Nothing is sent. */
export const showResetPinDialog = (navigation: Navigation) =>
  showDialog(navigation, () => <ResetPinDialog />, {
    label: 'Reset-Pin ?',
    class: 'rounded-12 bg-white elevation-24',
  })

function ResetPinDialog() {
  const navigation = useNavigation()
  const password = useSignal('')
  return (
    <div class="px-24 pt-20 pb-8">
      <h2 class="title-large pb-16 text-black">Reset-Pin ?</h2>
      <Field
        value={password}
        hint="Password"
        mark="•"
        class="h-48 border-b border-black/38 focus-within:border-primary-container"
      />
      <div class="-me-16 flex justify-end gap-8 pt-20 font-medium">
        <button type="button" class="ink h-48 rounded-4 px-12 text-black" onClick={() => navigation.pop()}>
          Cancel
        </button>
        <button type="button" class="ink h-48 rounded-4 px-12 text-primary-container">
          Send Request
        </button>
      </div>
    </div>
  )
}
