import { type Signal, useSignal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useForm } from '@/toolkit/controls/form'
import { platform } from '@/toolkit/device/platform'
import { keyboardHeight } from '@/toolkit/device/screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import { text } from '../language/texts'
import { imagePath } from '../news/News'
import { hasSeenIntro } from '../session'
import { Icon, IconTap } from '../shared/Icon'
import { emailValidation, passValidation } from './checks'
import { RequestOtp } from './RequestOtp'
import { openNextPage, PasswordBox, PrimaryButton, SignInPage, TextBox } from './SignInPage'
import { SignUp } from './SignUp'
import { SkipBtn } from './SkipBtn'

export function Login() {
  const navigation = useNavigation()
  const email = useSignal('')
  const password = useSignal('')
  // `form.validate()` is never called: this is a demo, and the login button accepts any input.
  const form = useForm()
  const skip = () => {
    hasSeenIntro.value = true
    navigation.replaceAbove('', '/home')
  }
  const openForgotPassword = () =>
    showSheet(navigation, () => <ForgotPassword email={email} />, {
      tall: true,
      class: 'rounded-t-30 bg-surface elevation-3',
      label: text('forgt_pass_head'),
    })
  return (
    <SignInPage title={text('login_txt')} corner={<SkipBtn onTap={skip} />}>
      <div class="w-full space-y-15">
        <TextBox
          value={email}
          hint={text('email_lbl')}
          keyboard="email"
          form={form}
          checkOn="button"
          check={emailValidation}
          nextOnEnter
        />
        <PasswordBox
          value={password}
          hint={text('pass_lbl')}
          form={form}
          checkOn="button"
          check={passValidation}
        />
      </div>
      <button
        type="button"
        class="ink title-medium ms-auto my-5 rounded-6 px-4 py-6 text-primary"
        onClick={openForgotPassword}
      >
        {text('forgot_pass_lbl')}
      </button>
      <div class="mt-15 mb-20">
        <PrimaryButton onTap={() => openNextPage(navigation)}>{text('login_btn')}</PrimaryButton>
      </div>
      <p class="title-medium opacity-80">{text('donthaveacc_lbl')}</p>
      <button
        type="button"
        class="ink title-medium rounded-6 px-8 py-4 font-semibold text-primary"
        onClick={() => navigation.push(() => <SignUp />)}
      >
        {text('create_acc_lbl')}
      </button>
      <div class="my-20 flex w-full items-center gap-20 opacity-70">
        <hr class="grow border-current" />
        {text('or_lbl')}
        <hr class="grow border-current" />
      </div>
      <SocialButtons />
    </SignInPage>
  )
}

function SocialButtons() {
  const navigation = useNavigation()
  return (
    <div class="flex gap-10">
      <SocialButton label="Google Btn" onTap={() => openNextPage(navigation)}>
        <img src={`${imagePath}svg/google_button.svg`} alt="" class="size-30" />
      </SocialButton>
      <SocialButton label="facebook Btn" onTap={() => openNextPage(navigation)}>
        <img src={`${imagePath}svg/facebook_button.svg`} alt="" class="size-30" />
      </SocialButton>
      <SocialButton label="phone Btn" onTap={() => navigation.push(() => <RequestOtp />)}>
        <Icon name="phone_button.svg" class="size-30 text-primary" />
      </SocialButton>
      {platform() === 'ios' && (
        <SocialButton label="apple logo" onTap={() => navigation.replaceAbove('', '/home')}>
          <Icon name="apple_logo.svg" class="size-30" />
        </SocialButton>
      )}
    </div>
  )
}

interface SocialButtonProps {
  label: string
  onTap: () => void
  children: ComponentChild
}

const SocialButton = ({ label, onTap, children }: SocialButtonProps) => (
  <button
    type="button"
    aria-label={label}
    class="ink flex size-54 items-center justify-center rounded-10 border-[1.8px] border-line bg-surface"
    onClick={onTap}
  >
    {children}
  </button>
)

/** Edits the login form's e-mail address directly, so changes are kept even if the sheet is dismissed. */
function ForgotPassword({ email }: { email: Signal<string> }) {
  const navigation = useNavigation()
  return (
    <div
      class="scroll-y space-y-10 px-column-20 pt-5 pb-[calc(20px+max(var(--bottom-inset),var(--keyboard)))]"
      style={{ '--keyboard': `${keyboardHeight.value}px` }}
    >
      <div class="flex justify-end p-8 text-soft">
        <IconTap
          icon="close_icon.svg"
          label="close icon"
          iconClass="size-23"
          onTap={() => navigation.pop()}
        />
      </div>
      <h2 class="title-medium font-semibold">{text('forgt_pass_head')}</h2>
      <p class="body-large">{text('forgot_pass_sub')}</p>
      <TextBox value={email} hint={text('email_enter_lbl')} keyboard="email" />
      <div class="pt-10">
        <PrimaryButton onTap={() => navigation.pop()}>{text('submit_btn')}</PrimaryButton>
      </div>
    </div>
  )
}
