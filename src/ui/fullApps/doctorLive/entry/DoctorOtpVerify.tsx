import { useSignal } from '@preact/signals'
import { CodeField } from '@/toolkit/controls/CodeField'
import { Screen } from '@/toolkit/controls/Screen'
import { useCountdown } from '@/toolkit/motion/countdown'
import { useWait } from '@/toolkit/motion/wait'
import { useNavigation } from '@/toolkit/pages/navigation'
import { AppBar, BottomButton, Button } from '../shared/DoctorDesignConfig'
import { DoctorResetPassScreen } from './DoctorResetPassScreen'

/** Asks for a code supposedly sent to `type`, a masked phone number or e-mail address. Accepts any input, even none. */
export function DoctorOtpVerify({ type }: { type: string }) {
  const navigation = useNavigation()
  const code = useSignal('')
  return (
    <Screen
      appBar={<AppBar title="Forgot Password" />}
      bottomBar={
        <BottomButton>
          <Button onTap={() => navigation.push(() => <DoctorResetPassScreen />)}>Verify</Button>
        </BottomButton>
      }
    >
      <div class="scroll-y flex size-full flex-col items-center gap-[8dvh] px-[6vw] pt-[16dvh] text-center">
        <p class="text-16 font-semibold text-secondary">
          Code has been send to {type} {/* sic */}
        </p>
        <CodeField code={code} length={4} class="gap-16" slotClass={slotClass} />
        <ResendCountdown />
      </div>
    </Screen>
  )
}

const slotClass =
  'size-60 grow-0 rounded-10 border border-black/12 bg-white font-semibold transition-colors duration-300 data-[current=true]:border-primary'

/** A countdown that restarts whenever it has reached 0. No new code is sent. */
function ResendCountdown() {
  const wait = useWait()
  const { left, restart } = useCountdown(60, () => wait(1000).then(restart))
  return (
    <p class="text-13 text-secondary tabular-nums">
      Resend code in <span class="text-primary">{left}</span> s
    </p>
  )
}
