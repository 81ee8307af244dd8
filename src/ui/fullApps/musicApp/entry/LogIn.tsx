import { FormPage } from './FormPage'
import { EmailField, PasswordField } from './fields'

export const LogIn = () => (
  <FormPage title="Log In" class="gap-20 pt-20 pb-10">
    <EmailField />
    <PasswordField />
  </FormPage>
)
