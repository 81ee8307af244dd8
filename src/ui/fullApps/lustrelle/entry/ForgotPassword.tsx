import { useNavigation } from '@/toolkit/pages/navigation'
import { InputField } from '../shared/fields'
import { FormButton, FormPage } from './FormPage'
import { OTPScreen } from './OTPScreen'

export function ForgotPassword() {
  const navigation = useNavigation()
  return (
    <FormPage title="Forgot Password" subtitle="We'll send OTP on your E-mail Address.">
      <div class="pt-25 sideways:pt-0">
        <InputField hint="Email Address" type="email" />
      </div>
      <FormButton class="mt-50 title-large" onPress={() => navigation.push(() => <OTPScreen />)}>
        Send OTP
      </FormButton>
    </FormPage>
  )
}
