import { useSignal } from '@preact/signals'
import { CodeField } from '@/toolkit/controls/CodeField'
import { useCountdown } from '@/toolkit/motion/countdown'
import { useWait } from '@/toolkit/motion/wait'
import { useNavigation } from '@/toolkit/pages/navigation'
import { text } from '../language/texts'
import { openNextPage, PrimaryButton, SignInPage } from './SignInPage'

/** Accepts any code, even an empty one. */
export function VerifyOtp({ countryCode, mobile }: { countryCode: string; mobile: string }) {
  const navigation = useNavigation()
  const code = useSignal('')
  return (
    <SignInPage title={text('otpVerify_lbl')}>
      <div class="w-full px-10">
        <h2 class="title-large font-semibold">{text('otpSent_lbl')}</h2>
        <p class="title-small mt-6 whitespace-pre opacity-80">
          {countryCode}
          {'\t'}
          {mobile}
        </p>
        <CodeField
          code={code}
          class="mt-30 mb-15 gap-[3.8px]"
          slotClass="h-48 rounded-8 bg-surface font-semibold text-on-background data-[current=true]:shadow-[inset_0_0_0_1px_var(--primary)]"
        />
        <ResendTimer />
        <div class="mt-25">
          <PrimaryButton onTap={() => openNextPage(navigation)}>{text('submit_btn')}</PrimaryButton>
        </div>
      </div>
    </SignInPage>
  )
}

/** Shows a countdown. One second after its end, the user can request a new code. */
function ResendTimer() {
  const wait = useWait()
  const canResend = useSignal(false)
  const { left, restart } = useCountdown(60, async () => {
    await wait(1000)
    canResend.value = true
  })
  const resend = () => {
    canResend.value = false
    restart()
  }
  return (
    <div class="title-small flex h-40 items-center justify-center">
      {left.value ? (
        <p class="whitespace-pre">
          <span class="opacity-80">{text('resendCode_lbl')}</span>
          <span class="text-primary">{`\t00:${left.value}`}</span>
        </p>
      ) : (
        <button
          type="button"
          disabled={!canResend.value}
          class="ink rounded-6 px-12 py-8 tracking-[0.5px] opacity-80 disabled:opacity-40"
          onClick={resend}
        >
          {text('resend_lbl')}
        </button>
      )}
    </div>
  )
}
