import { useNavigation } from '@/toolkit/pages/navigation'
import { BigButton } from '../shared/BigButton'
import { CabrovaOtpScreen } from './CabrovaOtpScreen'
import { EmailField, FormFrame, FormTitle } from './formFrame'

export function CabrovaForgotPass() {
  const navigation = useNavigation()
  return (
    <FormFrame image="forgot_password" titleClass="h-[22dvh]">
      <FormTitle title="Forgot Password">Enter your email address to get the password reset code</FormTitle>
      <div class="pt-[4dvh] pb-35">
        <EmailField />
      </div>
      <BigButton dark onTap={() => navigation.push(() => <CabrovaOtpScreen />)}>
        Reset My Password
      </BigButton>
    </FormFrame>
  )
}
