import { useSignal } from '@preact/signals'
import { CodeField } from '@/toolkit/controls/CodeField'
import { useWait } from '@/toolkit/motion/wait'
import { useNavigation } from '@/toolkit/pages/navigation'
import { PlumoraHome } from '../home/PlumoraHome'
import { AppBtn, useButtonController } from '../shared/AppBtn'
import { FormCard, LinkRow, Logo } from './formRows'

/**
 * Asks for the code from a text message, which is filled in automatically where the browser supports it. Any code is
 * accepted, even none.
 */
export function PlumoraMobileVerification() {
  const navigation = useNavigation()
  const wait = useWait()
  const otpCode = useSignal('')
  const button = useButtonController()

  const verify = async () => {
    button.forward()
    await wait(500)
    navigation.replace(() => <PlumoraHome />)
    button.reverse()
  }

  return (
    <main class="brand-gradient scroll-y size-full">
      <Logo class="mt-100 mb-40" />
      <FormCard>
        <h1 class="title-large text-center text-[#666]">Mobile number Verification</h1>
        <p class="title-large text-center text-[#666]">
          Enter your OTP sent to
          <br />
          0123456789
        </p>
        <CodeField code={otpCode} class="mx-auto w-[calc(100vw-160px)] max-w-300 gap-16" />
        <AppBtn title="Verify And Proceed" controller={button} onPressed={verify} />
        <LinkRow text="Didn't get the code? " link="Resend OTP" />
      </FormCard>
    </main>
  )
}
