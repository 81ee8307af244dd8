import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import { AlertDialog } from './AlertDialog'

/** Asks for the password that is needed to reset the PIN. Nothing is sent. */
export const showResetPinDialog = (navigation: Navigation) =>
  showDialog(navigation, () => <ResetPinDialog />, {
    label: 'Reset-Pin ?',
    class: 'rounded-12 bg-white elevation-24',
  })

function ResetPinDialog() {
  const navigation = useNavigation()
  const password = useSignal('')
  return (
    <AlertDialog
      title="Reset-Pin ?"
      actions={[
        { label: 'Cancel', class: 'text-black', onTap: () => navigation.pop() },
        { label: 'Send Request', class: 'text-primary-container' },
      ]}
    >
      <Field
        value={password}
        hint="Password"
        passwordChar="•"
        class="flex h-48 items-center border-b border-black/38 focus-within:border-primary-container"
      />
    </AlertDialog>
  )
}
