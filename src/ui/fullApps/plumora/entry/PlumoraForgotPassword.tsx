import { useWait } from '@/toolkit/motion/wait'
import { useNavigation } from '@/toolkit/pages/navigation'
import PhoneIcon from '~icons/ic/baseline-phone'
import { PlumoraHome } from '../home/PlumoraHome'
import { AppBtn, useButtonController } from '../shared/AppBtn'
import { FormCard, FormField, Logo, SetCountryCode } from './formRows'

export function PlumoraForgotPassword() {
  const navigation = useNavigation()
  const wait = useWait()
  const button = useButtonController()

  const validateAndSubmit = async () => {
    button.forward()
    await wait(2000)
    await button.reverse()
    navigation.push(() => <PlumoraHome />)
  }

  return (
    <main class="brand-gradient scroll-y size-full">
      <Logo class="mt-100 mb-50" />
      <FormCard>
        <h1 class="title-large text-center font-bold text-[#666]">Forgot Password</h1>
        <SetCountryCode class="h-49 rounded-10" flagClass="h-35 w-30" dialogClass="h-dvh" />
        <FormField
          hint="Mobile number"
          type="tel"
          keyboard="numeric"
          class="h-48 rounded-10"
          leading={<PhoneIcon class="w-40 text-24 text-black/60" />}
        />
        <AppBtn title="Get Password" controller={button} onPressed={validateAndSubmit} class="h-45" />
      </FormCard>
    </main>
  )
}
