import { useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { CodeField } from '@/toolkit/controls/CodeField'
import { useNavigation } from '@/toolkit/pages/navigation'
import { InputCard, PasswordCard } from '../shared/InputCard'
import { MainButton } from '../shared/MainButton'
import { useBlurredSheets } from '../shared/useBlurredSheets'
import { passwordUpdated, useDoneSheet } from '../shared/useDoneSheet'
import { KavriSignIn } from './KavriSignIn'

/** Resets the password in four sheets, one after another. Closing any of them leads back to the sign-in page. */
export function useForgottenPassword() {
  const navigation = useNavigation()
  const sheets = useBlurredSheets()
  const showUpdated = useDoneSheet(sheets, passwordUpdated, 1000)
  const resetPassword = async () => {
    const isDone =
      (await sheets.show('Forgot Password', () => <ForgotPassword />)) &&
      (await sheets.show('Enter 4 Digits Code', () => <VerifyCode />)) &&
      (await sheets.show('Reset Password', () => <ResetPwd />)) &&
      (await showUpdated())
    if (isDone) navigation.replaceAbove('', () => <KavriSignIn />)
  }
  return { resetPassword, blur: sheets.blur }
}

const ForgotPassword = () => (
  <Step
    title="Forgot Password"
    titleClass="text-16"
    text={'Enter your email address we will send 4 digits\n code to your email.'}
    button="Reset My Password"
  >
    <InputCard label="Email" hint="rowan@example.com" type="email" />
  </Step>
)

function VerifyCode() {
  const code = useSignal('')
  return (
    <Step
      title="Enter 4 Digits Code"
      text={'Enter the 4 digit code sent to your email \n address.'}
      button="Verify Code"
    >
      <CodeField
        code={code}
        length={4}
        class="justify-between gap-10 px-[1vw]"
        slotClass="h-60 max-w-70 rounded-5 border-2 border-[#707070] bg-white group-focus-within:data-[current=true]:border-white data-[filled=true]:border-white"
        digitClass="transition-opacity duration-300 starting:opacity-0"
      />
    </Step>
  )
}

const ResetPwd = () => (
  <Step title="Reset Password" text="Set your new password for your account." button="Reset My Password">
    <PasswordCard />
    <div class="h-20 sideways:h-10" />
    <PasswordCard label="Confirm Password" />
  </Step>
)

interface StepProps {
  title: string
  titleClass?: string
  text: string
  button: string
  children: ComponentChildren
}

function Step({ title, titleClass = 'text-20', text, button, children }: StepProps) {
  const navigation = useNavigation()
  return (
    <div class="scroll-y px-column-20 pt-20 pb-[calc(30px+var(--bottom-inset))] sideways:pt-5 sideways:pb-15">
      <header class="relative flex h-48 items-center justify-center">
        <BackButton class="absolute -start-4 text-black" />
        <h2 class={`font-medium ${titleClass}`}>{title}</h2>
      </header>
      <p class="py-20 text-center text-14/20 whitespace-pre-line sideways:pt-0 sideways:pb-10 text-muted">
        {text}
      </p>
      {children}
      <MainButton class="mt-30 h-55 w-full text-20 sideways:mt-15" onTap={() => navigation.pop(true)}>
        {button}
      </MainButton>
    </div>
  )
}
