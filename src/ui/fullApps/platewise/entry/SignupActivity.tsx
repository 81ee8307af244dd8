import { useSignal } from '@preact/signals'
import { CheckBox } from '@/toolkit/controls/choices'
import { useNavigation } from '@/toolkit/pages/navigation'
import { goToMainPage } from '../home/MainHomePage'
import { TermsConditionActivity } from '../profile/TermsConditionActivity'
import { FormPage, LabelledField, LabelledPassword } from '../shared/formParts'
import { MainButton } from '../shared/parts'
import { LoginActivity } from './LoginActivity'
import { SocialButtons } from './SocialButtons'

interface SignupActivityProps {
  /** The page that opened this one. "Sign In" goes back to the login form if possible, and otherwise opens it. */
  from: 'loginhome' | 'login'
}

export function SignupActivity({ from }: SignupActivityProps) {
  const navigation = useNavigation()
  const signIn = () => (from === 'login' ? navigation.pop() : navigation.push(() => <LoginActivity />))
  return (
    <FormPage
      below={
        <div class="pt-10 text-black">
          <SocialButtons />
        </div>
      }
    >
      <div class="mt-auto text-black">
        <h1 class="text-34/42 font-bold">Sign Up</h1>
        <LabelledField label="Name" hint="Name" />
        <LabelledField label="E-mail" hint="Your email" type="email" />
        <LabelledField label="Mobile Number" hint="Mobile Number" type="tel" />
        <LabelledPassword label="Password" hint="Password" />
        <LabelledPassword label="Confirm Password" hint="Password" />
        <TermsRow />
        <MainButton onPress={() => goToMainPage(navigation)}>Sign Up</MainButton>
        <p class="py-14 text-center">
          Already have an account?{' '}
          <button type="button" class="ink rounded-4 py-6 text-primary" onClick={signIn}>
            Sign In
          </button>
        </p>
      </div>
    </FormPage>
  )
}

function TermsRow() {
  const navigation = useNavigation()
  const termsAccepted = useSignal(false)
  const terms = (name: string) => (
    <button
      type="button"
      class="ink rounded-4 py-6 text-primary underline"
      onClick={() => navigation.push(() => <TermsConditionActivity />)}
    >
      {name}
    </button>
  )
  return (
    <div class="-ms-10 flex flex-wrap items-center gap-x-5 py-10 text-13 text-on-secondary">
      <CheckBox on={termsAccepted}>I Accept</CheckBox>
      {terms('Terms And Condition')} & {terms('Privacy Policy')}
    </div>
  )
}
