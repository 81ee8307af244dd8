import { useNavigation } from '@/toolkit/pages/navigation'
import { MainActivity } from '../home/MainActivity'
import { YellowButton } from '../shared/YellowButton'
import { EntryPage } from './EntryPage'
import { Password, UserName } from './fields'
import { SignUpActivity } from './SignUpActivity'

export function SignInActivity() {
  const navigation = useNavigation()
  return (
    <EntryPage picture="assets/images/fullApps/reelwick/svg/BG02.svg" pictureClass="rtl:-scale-x-100">
      <h1 class="mb-40 text-38/46 sideways:mb-10 font-bold whitespace-pre-line text-primary">
        {'Hello, \nSign in!'}
      </h1>
      <div class="flex flex-col gap-16">
        <UserName />
        <Password />
      </div>
      <div class="mt-36 mb-56 grid sideways:mt-24 sideways:mb-12 grid-cols-2 items-center gap-12">
        <YellowButton class="rounded-full" onTap={() => navigation.replace(() => <MainActivity />)}>
          Sign in
        </YellowButton>
        <button type="button" class="ink h-48 rounded-8 text-center text-15">
          Forgot Password
        </button>
      </div>
      <p class="text-end text-15">Don't have account?</p>
      <button
        type="button"
        class="ink -me-8 self-end rounded-8 p-8 text-17 underline"
        onClick={() => navigation.replace(() => <SignUpActivity />)}
      >
        Sign up
      </button>
    </EntryPage>
  )
}
