import { useNavigation } from '@/toolkit/pages/navigation'
import { FormPage } from '../shared/FormPage'
import { WideButton } from '../shared/WideButton'
import { ProfilePictureActivity } from '../signUp/ProfilePictureActivity'
import { EmailLoginActivity } from './EmailLoginActivity'
import { MobileNumberInputActivity } from './MobileNumberInputActivity'

/** Offers three ways to sign in. Each step replaces the previous page, so going back always leads to the catalogue. */
export function LoginActivity() {
  const navigation = useNavigation()
  return (
    <FormPage
      head={
        <>
          <img src="assets/images/fullApps/amorly/Logo.svg" alt="Amorly" class="mx-auto h-166 w-180" />
          <h1 class="my-35 text-center text-20/28 font-bold">Sign in to Continue</h1>
        </>
      }
    >
      <div class="flex flex-col gap-15">
        <WideButton onTap={() => navigation.replace(() => <ProfilePictureActivity />)}>
          Continue with facebook
        </WideButton>
        <WideButton white onTap={() => navigation.replace(() => <MobileNumberInputActivity />)}>
          Login with Phone Number
        </WideButton>
        <WideButton white onTap={() => navigation.replace(() => <EmailLoginActivity />)}>
          Login with Email
        </WideButton>
      </div>
      <SocialLogins />
      <p class="text-center text-15/22 font-bold">Terms of service & Privacy Policy</p>
    </FormPage>
  )
}

const networks = [
  { name: 'Instagram', icon: 'insta.svg' },
  { name: 'Twitter', icon: 'twitter.svg' },
  { name: 'Google', icon: 'google.svg' },
]

const SocialLogins = () => (
  <div class="my-35 sideways:my-10">
    <div class="flex items-center">
      <hr class="mx-15 grow border-on-background" />
      <span class="font-bold text-primary">or login with</span>
      <hr class="mx-15 grow border-on-background" />
    </div>
    <div class="mt-15 flex justify-center gap-40">
      {networks.map(({ name, icon }) => (
        <button key={name} type="button" aria-label={name} class="ink rounded-10 bg-white p-15 blushes">
          <img src={`assets/images/fullApps/amorly/${icon}`} alt="" class="size-24" />
        </button>
      ))}
    </div>
  </div>
)
