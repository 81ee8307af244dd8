import { useSignal } from '@preact/signals'
import { CodeField } from '@/toolkit/controls/CodeField'
import { useCountdown } from '@/toolkit/motion/countdown'
import { useNavigation } from '@/toolkit/pages/navigation'
import { AppButton } from '../shared/AppButton'
import { HotelPage } from '../shared/HotelPage'

export function OtpScreen() {
  const navigation = useNavigation()
  const code = useSignal('')
  return (
    <HotelPage title="Forgot password" class="flex flex-col px-(--side)">
      <p class="mt-20 text-center font-bold text-on-secondary">Code has been sent to +1 111 ******99</p>
      <div class="my-50">
        <CodeField
          code={code}
          class="justify-center gap-8"
          slotClass="h-56 max-w-56 rounded-20 border border-primary-container font-semibold text-primary transition-all data-[filled=true]:bg-primary-container data-[current=true]:rounded-8 data-[current=true]:border-primary"
        />
      </div>
      <ResendOtpTimer />
      <AppButton text="Continue" class="mt-auto" onTap={() => navigation.push('/resetPasswordScreen')} />
    </HotelPage>
  )
}

/** A countdown that restarts each time the page opens. No new code is sent when it ends. */
function ResendOtpTimer() {
  const { left } = useCountdown(119)
  const minutesAndSeconds = [Math.floor(left.value / 60), left.value % 60]
  return (
    <p class="text-center">
      Resend code in{' '}
      <b class="text-primary tabular-nums">
        {minutesAndSeconds.map((part) => `${part}`.padStart(2, '0')).join(':')}
      </b>
    </p>
  )
}
