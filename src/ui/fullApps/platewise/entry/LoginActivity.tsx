import { useNavigation } from '@/toolkit/pages/navigation'
import { goToMainPage } from '../home/MainHomePage'
import { FormPage, LabelledField, LabelledPassword } from '../shared/formParts'
import { MainButton } from '../shared/parts'
import { SignupActivity } from './SignupActivity'
import { SocialButtons } from './SocialButtons'

export function LoginActivity() {
  const navigation = useNavigation()
  return (
    <FormPage>
      <Logo />
      <div class="text-black">
        <h1 class="text-34/42 font-bold">Login</h1>
        <div class="sideways:grid sideways:grid-cols-2 sideways:gap-14">
          <LabelledField label="E-mail" hint="Your email" type="email" />
          <LabelledPassword label="Password" hint="Password" />
        </div>
        <p class="title-medium py-12 text-end text-primary">Forgot Password ?</p>
        <MainButton onPress={() => goToMainPage(navigation)}>Login</MainButton>
        <p class="py-18 text-center">
          Don't have an account?{' '}
          <button
            type="button"
            class="ink rounded-4 py-6 text-primary"
            onClick={() => navigation.push(() => <SignupActivity from="login" />)}
          >
            Sign Up
          </button>
        </p>
        <SocialButtons />
      </div>
    </FormPage>
  )
}

/** The logo, in the centre of the free space above the form. Hidden on screens that aren't tall enough for it. */
const Logo = () => (
  <div class="flex grow items-center justify-center">
    <span class="flex size-[clamp(0px,(100dvh-780px)*9,128px)] items-center justify-center overflow-hidden rounded-full bg-secondary">
      <img src="assets/images/fullApps/platewise/splash_logo.png" alt="" class="w-3/4" />
    </span>
  </div>
)
