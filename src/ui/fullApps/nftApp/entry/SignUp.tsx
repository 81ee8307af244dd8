import { useNavigation } from '@/toolkit/pages/navigation'
import { WideButton } from '../shared/buttons'
import { email, fullName, LoginBox, password } from '../shared/LoginBox'
import { SecureNft } from '../wallet/SecureNft'
import { CloseButton, FormPage, SocialRow } from './FormPage'

export function SignUp() {
  const navigation = useNavigation()
  return (
    <FormPage head={<CloseButton />} title="Sign Up!" text="Welcome back! Please enter your details.">
      <LoginBox {...fullName} topMargin="pt-[7dvh]" />
      <LoginBox {...email} topMargin="pt-[3dvh]" />
      <LoginBox {...password} topMargin="pt-[3dvh]" />
      <WideButton class="pt-[8dvh]" onTap={() => navigation.replace(() => <SecureNft />)}>
        Sign Up
      </WideButton>
      <SocialRow />
    </FormPage>
  )
}
