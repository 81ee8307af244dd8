import { useNavigation } from '@/toolkit/pages/navigation'
import ForwardIcon from '~icons/ic/baseline-arrow-forward'
import { MainActivity } from '../home/MainActivity'
import { EntryPage } from './EntryPage'
import { Email, FullName, Password } from './fields'
import { SignInActivity } from './SignInActivity'

export function SignUpActivity() {
  const navigation = useNavigation()
  return (
    <EntryPage picture="assets/images/fullApps/reelwick/svg/BG02.svg" pictureClass="rtl:-scale-x-100">
      <h1 class="mb-40 text-[min(38px,9.2vw)]/46 sideways:mb-10 sideways:text-38 font-bold whitespace-pre-line text-primary">
        {'Create Your \nAccount'}
      </h1>
      <div class="flex flex-col gap-16 sideways:grid sideways:grid-cols-2 sideways:gap-x-24">
        <FullName />
        <Email />
        <Password />
        <Password hint="Confirm Password" />
      </div>
      <button
        type="button"
        class="ink mt-36 mb-40 h-50 sideways:mt-24 sideways:mb-20 w-1/2 rounded-full border border-primary text-center text-16 font-bold"
        onClick={() => navigation.replace(() => <MainActivity />)}
      >
        Sign up
      </button>
      <p class="mb-8 text-end text-15">Already have an account?</p>
      <button
        type="button"
        class="ink -mx-8 flex items-center justify-between rounded-8 p-8 text-17"
        onClick={() => navigation.replace(() => <SignInActivity />)}
      >
        <span class="flex size-44 items-center justify-center rounded-full border border-white text-22">
          <ForwardIcon class="rtl:-scale-x-100" />
        </span>
        <span class="underline">Sign in</span>
      </button>
    </EntryPage>
  )
}
