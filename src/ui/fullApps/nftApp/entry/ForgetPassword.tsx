import { useNavigation } from '@/toolkit/pages/navigation'
import { WideButton } from '../shared/buttons'
import { email, LoginBox } from '../shared/LoginBox'
import { CloseButton, FormPage } from './FormPage'
import { PhoneVerification } from './PhoneVerification'

export function ForgetPassword() {
  const navigation = useNavigation()
  return (
    <FormPage head={<CloseButton />} title="Enter your Email!" text="Enter your email and accept a code">
      <LoginBox {...email} topMargin="pt-[6dvh]" />
      <WideButton class="pt-[20dvh]" onTap={() => navigation.push(() => <PhoneVerification />)}>
        Continue
      </WideButton>
    </FormPage>
  )
}
