import { useNavigation } from '@/toolkit/pages/navigation'
import { BaskettaOTP } from './BaskettaOTP'
import { MobileField } from './formFields'
import { RegisterStep } from './RegisterStep'

export function BaskettaMobInput() {
  const navigation = useNavigation()
  return (
    <RegisterStep
      title="Mobile Number"
      explanation="We need to text you the OTP to authenticate your account"
      onNext={() => navigation.push(() => <BaskettaOTP />)}
    >
      <div class="py-58">
        <MobileField />
      </div>
    </RegisterStep>
  )
}
