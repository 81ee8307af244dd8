import { useSignal } from '@preact/signals'
import { PasswordInput } from '../shared/fields'
import { FormButton, FormPage } from './FormPage'

export function ChangePassword() {
  const hides = useSignal(true)
  return (
    <FormPage
      title={'Create New\nPassword'}
      subtitle="Ane now, you can create new password and confirm it below." // sic
    >
      <div class="flex flex-col gap-20 pt-25 sideways:pt-0">
        <PasswordInput hint="New Password" hides={hides} />
        <PasswordInput hint="Confirm Password" hides={hides} />
      </div>
      <FormButton class="mt-50 title-large">Submit</FormButton>
    </FormPage>
  )
}
