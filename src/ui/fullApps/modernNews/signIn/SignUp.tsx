import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import { text } from '../language/texts'
import { Login } from './Login'
import { openNextPage, PasswordBox, PrimaryButton, SignInPage, TextBox } from './SignInPage'

export function SignUp() {
  const navigation = useNavigation()
  const name = useSignal('')
  const email = useSignal('')
  const password = useSignal('')
  const confirmation = useSignal('')
  return (
    <SignInPage title={text('signup_lbl')}>
      <div class="mb-30 grid w-full gap-15 sideways:grid-cols-2">
        <TextBox value={name} hint={`${text('name_lbl')} *`} nextOnEnter />
        <TextBox value={email} hint={`${text('email_lbl')} *`} keyboard="email" nextOnEnter />
        <PasswordBox value={password} hint={`${text('pass_lbl')} *`} nextOnEnter />
        <PasswordBox value={confirmation} hint={`${text('confpass_lbl')} *`} />
      </div>
      <PrimaryButton onTap={() => openNextPage(navigation)}>{text('signup_btn')}</PrimaryButton>
      <p class="title-medium mt-20 flex flex-wrap items-center justify-center">
        <span class="opacity-80">{text('already_acc_lbl')}</span>
        <button
          type="button"
          class="ink rounded-6 px-8 py-6 font-semibold text-primary"
          onClick={() => navigation.push(() => <Login />)}
        >
          {text('login_btn')}
        </button>
      </p>
    </SignInPage>
  )
}
