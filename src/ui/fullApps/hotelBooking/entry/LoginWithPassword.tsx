import { signal } from '@preact/signals'
import { CheckBox } from '@/toolkit/controls/choices'
import { useNavigation } from '@/toolkit/pages/navigation'
import LockIcon from '~icons/ic/baseline-lock'
import MailIcon from '~icons/ic/baseline-mail'
import { AppButton } from '../shared/AppButton'
import { AppTextField } from '../shared/AppTextField'
import { Divider } from '../shared/Divider'
import { HotelPage } from '../shared/HotelPage'
import { LinkRow } from '../shared/LinkRow'
import { SocialMediaButtons } from '../shared/SocialMediaButtons'

/** Declared outside the component, so that the choice is kept until the app is closed. */
const isRememberChecked = signal(true)

export function LoginWithPassword() {
  const navigation = useNavigation()
  return (
    <HotelPage title="">
      <h1 class="my-30 text-40/52 font-bold short:mt-0 short:mb-12 short:text-28/36">
        Login to your account!
      </h1>
      <AppTextField hint="Email" icon={<MailIcon />} type="email" />
      <AppTextField hint="Password" icon={<LockIcon />} passwordChar="•" />
      <div class="mb-20 flex justify-center [&_span]:text-28 [&_span]:text-primary">
        <CheckBox on={isRememberChecked}>Remember me</CheckBox>
      </div>
      <AppButton text="Sign in" class="text-18" onTap={() => navigation.replace('/homeScreen')} />
      <div class="my-20 short:my-8">
        <LinkRow link="Forgot the password?" onTap={() => navigation.push('/forgotPasswordScreen')} />
      </div>
      <Divider text="or continue with" />
      <div class="my-30 flex short:my-12 justify-center gap-20">
        <SocialMediaButtons />
      </div>
      <LinkRow
        text="Already have an account?" // sic
        link=" Sign in"
        onTap={() => navigation.push('/signInScreen')}
      />
    </HotelPage>
  )
}
