import { useSignal } from '@preact/signals'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { goToMainPage } from '../frame/MainActivity'
import { ButtonWithShadowNew, EaseInWidget } from '../shared/buttons'
import { showNewDialog } from '../shared/newDialog'
import { PageBar } from '../shared/PlumPage'
import { pictureFiles } from '../shared/pictures'
import { ForgotDialog } from './ForgotDialog'
import { Signup_Page1 } from './Signup_Page1'

/** The sign-in page. It accepts any input: nothing is checked or sent. */
export function LoginActivity() {
  useStatusBar('dark', '--background')
  const navigation = useNavigation()
  const email = useSignal('')
  return (
    <main class="scroll-y relative size-full bg-background text-primary-container">
      <PageBar class="text-primary-container" />
      <div class="flex min-h-full flex-col items-center justify-center px-column-20 pt-[calc(56px+var(--top-inset))] pb-20 sideways:grid sideways:grid-cols-[1fr_2fr] sideways:gap-x-50 sideways:px-60 sideways:pt-20">
        <TintedIcon
          src="assets/images/fullApps/vaultiq/logo.png"
          class="size-[calc(100vw-100px)] max-h-[34dvh] sideways:row-span-6 sideways:size-full sideways:max-h-[50dvh]"
        />
        <div class="mt-30 w-full space-y-12 sideways:mt-0">
          <LoginField value={email} hint="Email Address" type="email" />
          <LoginField hint="Password" passwordChar="•" />
        </div>
        <button
          type="button"
          class="ink mt-2 self-end justify-self-end rounded-4 px-5 py-12"
          onClick={() => showNewDialog(navigation, () => <ForgotDialog />, { label: 'Forgot Password' })}
        >
          Forgot Password ?
        </button>
        <div class="mt-8 w-full" data-preload={pictureFiles('slider1')}>
          <ButtonWithShadowNew onPress={() => goToMainPage(navigation)}>LOGIN</ButtonWithShadowNew>
        </div>
        <p class="mt-12 text-center sideways:mt-4">OR</p>
        <p class="mt-12 text-center sideways:mt-2">Don't have an account ?</p>
        <EaseInWidget
          onPress={() => navigation.push(() => <Signup_Page1 />)}
          class="title-medium mt-5 w-[calc(100%-50px)] justify-self-center rounded-10 border border-primary-container/50 px-20 py-10 text-center font-bold shadow-[3px_3px_5px_#0000001f]"
        >
          Create Account
        </EaseInWidget>
      </div>
    </main>
  )
}

const LoginField = (field: FieldProps) => (
  <Field
    {...field}
    nextOnEnter
    class="flex h-50 items-center rounded-10 bg-secondary px-10"
    inputClass="text-16 placeholder:text-14 placeholder:font-bold placeholder:text-primary-container/50"
  />
)
