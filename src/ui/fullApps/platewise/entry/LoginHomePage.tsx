import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { goToMainPage } from '../home/MainHomePage'
import { FoodPicture } from '../shared/FoodPicture'
import { LoginActivity } from './LoginActivity'
import { SignupActivity } from './SignupActivity'
import { SocialButtons } from './SocialButtons'

/** Ways in; every one of them leads to the main page, nothing is checked. */
export function LoginHomePage() {
  useStatusBar('dark', '#fff3da')
  const navigation = useNavigation()
  return (
    <main class="relative size-full">
      <FoodPicture name="welcome" class="absolute! inset-0" />
      <div class="absolute inset-x-0 bottom-0 h-340 bg-linear-to-t from-[#1d0f05]/90 to-transparent" />
      <div class="scroll-y relative flex size-full flex-col px-20 pt-[calc(12px+var(--top-inset))] pb-[calc(20px+var(--bottom-inset))]">
        <button
          type="button"
          class="ink self-end rounded-20 border border-white bg-white px-20 py-9 font-semibold text-primary shadow-[0_3px_10px_4px_#fff3]"
          onClick={() => goToMainPage(navigation)}
        >
          Skip
        </button>
        <h1 class="pt-24 text-34/42 font-bold text-black">
          Welcome to <span class="block text-primary">Platewise</span>
        </h1>
        <p class="title-medium max-w-260 pt-10 text-black/60">
          Your favourite foods delivered fast at your door.
        </p>
        <div class="mt-auto flex flex-col gap-18 pt-40 text-white">
          <SocialButtons />
          <button
            type="button"
            class="title-medium ink h-54 w-full max-w-420 self-center rounded-28 border border-white bg-white/10 text-center font-bold"
            onClick={() => navigation.push(() => <SignupActivity from="loginhome" />)}
          >
            Start with email
          </button>
          <p class="text-center">
            Already have an account?{' '}
            <button
              type="button"
              class="ink rounded-4 py-6 underline"
              onClick={() => navigation.push(() => <LoginActivity />)}
            >
              Sign In
            </button>
          </p>
        </div>
      </div>
    </main>
  )
}
