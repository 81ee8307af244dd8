import { useSignal } from '@preact/signals'
import { CheckBox } from '@/toolkit/controls/choices'
import { useWait } from '@/toolkit/motion/wait'
import { useNavigation } from '@/toolkit/pages/navigation'
import MailIcon from '~icons/ic/outline-email'
import PersonIcon from '~icons/ic/outline-person'
import { AppBtn, useButtonController } from '../shared/AppBtn'
import { FormCard, FormField, LinkRow, Logo, SetCountryCode, SetMobileNo, SetPass } from './formRows'
import { PlumoraLogin } from './PlumoraLogin'
import { PlumoraMobileVerification } from './PlumoraMobileVerification'

export function PlumoraSignUp() {
  const navigation = useNavigation()
  const wait = useWait()
  const email = useSignal('')
  const showPassword = useSignal(false)
  const button = useButtonController()

  const validateAndSubmit = async () => {
    button.forward()
    await button.reverse() // as in `PlumoraLogin`, this ends the animation before the button shrinks
    await wait(500)
    navigation.replace(() => <PlumoraMobileVerification />)
  }

  return (
    <main class="brand-gradient scroll-y flex size-full flex-col">
      <Logo class="mt-auto mb-20 pt-20" />
      <FormCard>
        <h1 class="title-large text-center text-[#666]">User Registration</h1>
        <FormField hint="User name" nextOnEnter leading={<PersonIcon class="w-30 text-20 text-black/60" />} />
        <SetCountryCode />
        <SetMobileNo />
        <FormField
          value={email}
          hint="Email"
          nextOnEnter
          type="email"
          leading={<MailIcon class="w-30 text-20 text-black/60" />}
        />
        <SetPass shown={showPassword.value} />
        <div class="self-end text-[#7f7f7f]">
          <CheckBox on={showPassword}>Show Password</CheckBox>
        </div>
        <AppBtn title="Verify Mobile Number" controller={button} onPressed={validateAndSubmit} />
        <LinkRow
          text="Already a customer? "
          link="Log In"
          class="text-[#666]"
          onTap={() => navigation.push(() => <PlumoraLogin />)}
        />
      </FormCard>
      <div class="mb-auto h-40 shrink-0" />
    </main>
  )
}
