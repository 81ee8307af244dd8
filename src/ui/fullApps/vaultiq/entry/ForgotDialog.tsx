import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { useNavigation } from '@/toolkit/pages/navigation'
import { AlertDialog } from '../shared/AlertDialog'

export function ForgotDialog() {
  const navigation = useNavigation()
  const email = useSignal('')
  return (
    <AlertDialog
      title="Forgot Password"
      actions={[{ label: 'Recover Password' }, { label: 'Cancel', onTap: () => navigation.pop() }]}
    >
      <Field
        value={email}
        hint="Enter Email"
        type="email"
        class="flex h-48 items-center border-b border-black/38 focus-within:border-primary"
      />
    </AlertDialog>
  )
}
