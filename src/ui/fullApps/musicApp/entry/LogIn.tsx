import { FormPage } from './FormPage'
import { EmailField, PasswordField } from './fields'

export function LogIn() {
  return (
    <FormPage title="Log In" class="gap-20 pt-20 pb-10">
      <EmailField />
      <PasswordField />
    </FormPage>
  )
}
