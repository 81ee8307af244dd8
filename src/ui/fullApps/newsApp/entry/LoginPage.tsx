import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { useForm } from '@/toolkit/controls/form'
import { useNavigation } from '@/toolkit/pages/navigation'
import EmailIcon from '~icons/ic/baseline-email'
import LockIcon from '~icons/ic/baseline-lock'
import { CategoryActivity } from './CategoryActivity'
import { FormHead, fieldStyles, PrimaryButton, SignInFrame, SocialButtons } from './SignInFrame'
import { SignupPage } from './SignupPage'
import { validateEmail } from './validateEmail'

export function LoginPage() {
  const navigation = useNavigation()
  const email = useSignal('robin@worldnews.example')
  const password = useSignal('90807060')
  const form = useForm()
  const login = () => {
    if (form.validate()) navigation.replace(() => <CategoryActivity />)
  }
  return (
    <SignInFrame
      head={<FormHead greeting="Welcome" name="Back," subheading="Signin to continue" title="Login" />}
      bottomWidget={<LoginBottom />}
    >
      <Field
        {...fieldStyles}
        form={form}
        checkOn="button"
        value={email}
        hint="Email Address"
        type="email"
        check={validateEmail}
        leading={<EmailIcon class="text-24" />}
        onSubmit={login}
      />
      <Field
        {...fieldStyles}
        form={form}
        checkOn="button"
        value={password}
        hint="Password"
        passwordChar="•"
        check={(text) => (text.trim() ? undefined : 'Enter Password')}
        leading={<LockIcon class="text-24" />}
        onSubmit={login}
      />
      <button type="button" class="dims -my-8 self-end py-8">
        Forgot Password ?
      </button>
      <PrimaryButton onTap={login}>Login</PrimaryButton>
    </SignInFrame>
  )
}

function LoginBottom() {
  const navigation = useNavigation()
  return (
    <>
      <SocialButtons />
      <button
        type="button"
        class="dims label-large mb-15 py-10 text-center"
        onClick={() => navigation.push(() => <SignupPage />)}
      >
        Don't have account ? <u>Signup</u>
      </button>
    </>
  )
}
