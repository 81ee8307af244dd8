import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import { Explanation, FormPage, Headline } from '../shared/FormPage'
import { FieldLabel, InputBox } from '../shared/InputBox'
import { WideButton } from '../shared/WideButton'

/** Opened from the sign-in form. Both buttons only lead back there. */
export function RecoveryEmailActivity() {
  const navigation = useNavigation()
  const email = useSignal('')
  const close = () => navigation.pop()
  return (
    <FormPage
      head={
        <>
          <div class="my-50 sideways:my-15">
            <Headline>Recovery Email</Headline>
          </div>
          <Explanation class="text-center">
            Your email will be used for security purpose,such as helping you get back your account if you ever
            forget password.
          </Explanation>
        </>
      }
    >
      <FieldLabel class="mt-50 mb-10 sideways:mt-0">Email</FieldLabel>
      <InputBox value={email} hint="Enter Email" type="email" />
      <div class="mt-80 mb-20 flex flex-col gap-20 sideways:mt-30 sideways:mb-0">
        <WideButton onTap={close}>Continue</WideButton>
        <WideButton white class="text-on-secondary" onTap={close}>
          Skip
        </WideButton>
      </div>
    </FormPage>
  )
}
