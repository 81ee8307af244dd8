import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { goToMainPage } from '../home/MainHomePage'
import { restaurantlist } from '../restaurants/restaurants'
import { Picture, pictureFiles } from '../shared/pictures'
import { LoginActivity } from './LoginActivity'
import { SignupActivity } from './SignupActivity'
import { SocialButtons } from './SocialButtons'

const firstRestaurants = () => pictureFiles(...restaurantlist.value.slice(0, 4).map(({ image }) => image))

/** The welcome page, with several ways to sign in. All of them lead to the main page, as no input is checked. */
export function LoginHomePage() {
  useStatusBar('dark', '#fff3da')
  const navigation = useNavigation()
  return (
    <main class="relative size-full border-x-0 bg-[#fff3da]" data-preload={firstRestaurants()}>
      <Picture
        name="welcome"
        class="absolute! inset-0 object-top landscape:start-1/2 landscape:object-[50%_53%]"
      />
      <div class="absolute inset-x-0 bottom-0 h-340 landscape:start-1/2 landscape:h-full landscape:via-[#1d0f05]/50 bg-linear-to-t from-[#1d0f05]/90 to-transparent" />
      <div class="safe-sides scroll-y relative flex size-full flex-col px-20 pt-[calc(12px+var(--top-inset))] pb-[max(20px,var(--bottom-inset))]">
        <button
          type="button"
          class="ink self-end rounded-20 border border-white bg-white px-20 py-9 font-semibold text-primary shadow-[0_3px_10px_4px_#fff3]"
          onClick={() => goToMainPage(navigation)}
        >
          Skip
        </button>
        <div class="landscape:absolute landscape:top-[30dvh] landscape:ps-[5vw]">
          <h1 class="pt-[max(0px,24px-var(--top-inset))] text-34/42 font-bold text-black">
            Welcome to <span class="block text-primary">Platewise</span>
          </h1>
          <p class="title-medium max-w-260 pt-10 text-black/60">
            Your favourite foods delivered fast at your door.
          </p>
        </div>
        <div class="mt-auto flex flex-col gap-18 pt-40 text-white [text-shadow:0_1px_4px_#0009] landscape:ms-[calc(50vw-var(--start-inset))]">
          <SocialButtons />
          <button
            type="button"
            class="title-medium ink h-54 w-full max-w-480 self-center rounded-28 border border-white bg-white/10 text-center font-bold"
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
