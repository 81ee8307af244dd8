import { useSignal } from '@preact/signals'
import { PasswordField } from '@/toolkit/controls/password/PasswordField'
import { useNavigation } from '@/toolkit/pages/navigation'
import { Explanation, FormPage, Headline } from '../shared/FormPage'
import { FieldLabel, InputBox, inputBox } from '../shared/InputBox'
import { WideButton } from '../shared/WideButton'
import { RegistrationSuccessfulActivity } from '../signUp/RegistrationSuccessfulActivity'
import { RecoveryEmailActivity } from './RecoveryEmailActivity'

export function EmailLoginActivity() {
  const navigation = useNavigation()
  const username = useSignal('')
  return (
    <FormPage
      head={
        <>
          <Headline>Your account</Headline>
          <Explanation class="mt-30 mb-50 text-center sideways:my-15">
            Add a username and password to keep your account safe
          </Explanation>
        </>
      }
    >
      <FieldLabel class="mb-10">Username</FieldLabel>
      <InputBox value={username} hint="Enter Username" keyboard="email" />
      <FieldLabel class="mt-35 mb-10 sideways:mt-10">Password</FieldLabel>
      <PasswordField
        hint="Enter Password"
        passwordChar="*"
        class={`mx-20 caret-primary ${inputBox.class}`}
        inputClass={inputBox.inputClass}
        eyeClass="text-primary"
      />
      <button
        type="button"
        class="ink me-12 mb-42 self-end sideways:mb-4 rounded-4 px-8 py-8 text-20/28 font-bold text-primary"
        onClick={() => navigation.push(() => <RecoveryEmailActivity />)}
      >
        Forgot Password?
      </button>
      <WideButton onTap={() => navigation.replace(() => <RegistrationSuccessfulActivity />)}>Done</WideButton>
    </FormPage>
  )
}
