import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import ForwardIcon from '~icons/ic/baseline-arrow-forward'
import { MainActivity } from '../home/MainActivity'
import { ActionButton, FormField, FormPage, FormTitle, LinkRow, PasswordField, TickRow } from './FormPage'
import { SignUpActivity } from './SignUpActivity'

export function SignInActivity() {
  const navigation = useNavigation()
  const rememberMe = useSignal(false)
  return (
    <FormPage class="min-h-[calc(100dvh-100dvh/2.5)]">
      <FormTitle>Welcome</FormTitle>
      <FormField hint="Username" capitals="words" />
      <PasswordField />
      <TickRow on={rememberMe}>Remember me</TickRow>
      <ActionButton onTap={() => navigation.replace(() => <MainActivity />)}>
        Login
        <ForwardIcon class="rtl:-scale-x-100" />
      </ActionButton>
      <div class="-mx-30 mt-15 sideways:col-span-2 sideways:-mx-60">
        <LinkRow
          question="Don't have account?"
          link="Sign up"
          onTap={() => navigation.push(() => <SignUpActivity />)}
        />
      </div>
    </FormPage>
  )
}
