import { WideButton } from '../shared/buttons'
import { email, fullName, LoginBox, password } from '../shared/LoginBox'
import { CloseButton, FormPage, SocialRow } from './FormPage'

export function SignUp() {
  return (
    <FormPage head={<CloseButton />} title="Sign Up!" text="Welcome back! Please enter your details.">
      <LoginBox {...fullName} topMargin="pt-[7dvh]" />
      <LoginBox {...email} topMargin="pt-[3dvh]" />
      <LoginBox {...password} topMargin="pt-[3dvh]" />
      <WideButton class="pt-[8dvh]">Sign Up</WideButton>
      <SocialRow />
    </FormPage>
  )
}
