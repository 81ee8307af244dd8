import { useSignal } from '@preact/signals'
import { CodeField } from '@/toolkit/controls/CodeField'
import { useNavigation } from '@/toolkit/pages/navigation'
import { BaskettaHome } from '../home/BaskettaHome'
import { RegisterStep } from './RegisterStep'

export function BaskettaOTP() {
  const navigation = useNavigation()
  const code = useSignal('')
  return (
    <RegisterStep
      title="Verifying Your Number"
      explanation="We have sent an OTP on your number please enter OTP in below fields"
      // Closes all other pages, so that going back from the shop doesn't lead to the registration.
      onNext={() => navigation.replaceAbove('', () => <BaskettaHome />)}
    >
      <CodeField code={code} class="mx-50 mt-50 mb-20 gap-16" />
      <button type="button" class="ink mx-auto block rounded-4 p-12 text-primary">
        Resend OTP
      </button>
    </RegisterStep>
  )
}
