import { useSignal } from '@preact/signals'
import { CodeField } from '@/toolkit/controls/CodeField'
import { useNavigation } from '@/toolkit/pages/navigation'
import { MainHomePage } from '../home/MainHomePage'
import { ChangePassword } from './ChangePassword'
import { FormButton, FormPage } from './FormPage'

/** Asks for a one-time code. After signing up, it leads to the home page, otherwise to the form for a new password. */
export function OTPScreen({ fromSignup = false }: { fromSignup?: boolean }) {
  const navigation = useNavigation()
  const code = useSignal('')
  return (
    <FormPage title="OTP Verification" subtitle="Please type OTP which you received on your mail.">
      <CodeField
        code={code}
        length={4}
        class="gap-28 py-40 sideways:pt-0 sideways:pb-16"
        slotClass="h-64 rounded-5 text-28 font-bold text-primary new-inner-decoration border border-background [input:focus~&[data-current=true]]:border-secondary"
      />
      <p class="text-end label-large whitespace-pre underline">
        <span class="text-on-secondary">Resend on</span>
        <span class="text-primary"> 00:30</span>
      </p>
      <FormButton
        class="mt-50 headline-small"
        onPress={() => navigation.push(() => (fromSignup ? <MainHomePage /> : <ChangePassword />))}
      >
        Submit
      </FormButton>
    </FormPage>
  )
}
