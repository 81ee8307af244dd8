import { useSignal } from '@preact/signals'
import { CodeField } from '@/toolkit/controls/CodeField'
import { useNavigation } from '@/toolkit/pages/navigation'
import { AppButton } from '../shared/AppButton'
import { HotelPage } from '../shared/HotelPage'

export function OtpScreen() {
  const navigation = useNavigation()
  const code = useSignal('')
  return (
    <HotelPage title="Forgot password" class="flex flex-col px-20">
      <p class="mt-20 text-center font-bold text-on-secondary">Code has been sent to +1 111 ******99</p>
      <div class="my-50">
        <CodeField code={code} class="justify-center gap-8" slotClass="" />
      </div>
      <AppButton text="Continue" class="mt-auto" onTap={() => navigation.push('/resetPasswordScreen')} />
    </HotelPage>
  )
}
