import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import { EntryPage } from './EntryPage'
import { SignInActivity } from './SignInActivity'
import { SignUpActivity } from './SignUpActivity'

const buttons = [
  { label: 'Sign in', route: () => <SignInActivity /> },
  { label: 'Sign up', route: () => <SignUpActivity /> },
]

export function LoginActivity() {
  const navigation = useNavigation()
  const selectedButton = useSignal('Sign in')
  return (
    <EntryPage picture="assets/images/fullApps/reelwick/svg/bg01.svg">
      {/* In portrait, this padding keeps the centred column below the cinema screen in the background picture. */}
      <h1 class="mb-28 pt-60 text-center text-38/46 font-bold text-primary portrait:pt-[max(60px,144vw-100dvh+312px)]">
        Welcome Back
      </h1>
      {buttons.map(({ label, route }) => (
        <button
          key={label}
          type="button"
          aria-current={label === selectedButton.value}
          class="ink mb-16 h-52 rounded-full border border-primary text-center text-17 font-medium transition-colors aria-[current=true]:bg-primary aria-[current=true]:text-background"
          onClick={() => {
            selectedButton.value = label
            navigation.replace(route)
          }}
        >
          {label}
        </button>
      ))}
      <p class="mt-16 mb-16 text-center text-15">Sign in with Social Media</p>
      <SocialLogos />
    </EntryPage>
  )
}

const SocialLogos = () => (
  <div class="flex justify-center gap-20">
    {['twitter.svg', 'facebook.svg', 'linkedin.svg'].map((logo) => (
      <span key={logo} class="flex size-48 items-center justify-center rounded-full bg-white">
        <img src={`assets/images/fullApps/reelwick/svg/${logo}`} alt="" class="size-28" />
      </span>
    ))}
  </div>
)
