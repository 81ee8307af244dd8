import { FormPage } from './FormPage'
import { EmailField, NameField, PasswordField } from './fields'

export function SignUp() {
  return (
    <FormPage title="Sign Up" class="gap-15 py-15">
      <NameField />
      <EmailField />
      <PasswordField />
    </FormPage>
  )
}
