import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { useEntrance } from '../shared/entrance'
import { MainButton } from '../shared/MainButton'
import { Picture } from '../shared/pictures'
import { SignInActivity } from './SignInActivity'
import { SignupActivity } from './SignupActivity'

/** The welcome page, with buttons to sign up and to log in. */
export function LoginActivity() {
  useStatusBar('dark')
  const navigation = useNavigation()
  const { slide } = useEntrance(8)
  return (
    <main class="relative size-full">
      <Picture
        name="welcome"
        class="size-full object-[50%_92%] portrait:min-[600px]:object-[50%_87%] landscape:first-half"
      />
      <div class="absolute inset-0 flex flex-col items-center justify-center px-column-20 pt-(--top-inset) pb-[48dvh] portrait:min-[600px]:pb-[60dvh] landscape:start-1/2 landscape:px-30 landscape:pb-0">
        <SlideAnimation {...slide(1, 'fromTop')}>
          <img src="assets/images/fullApps/loomstead/logo.svg" alt="Loomstead" class="mb-[4dvh] w-170" />
        </SlideAnimation>
        <SlideAnimation {...slide(2, 'fromBottom')} class="w-full">
          <button
            type="button"
            class="ink mb-16 h-52 w-full rounded-10 border border-primary text-center text-18 font-medium text-primary"
            onClick={() => navigation.push(() => <SignupActivity />)}
          >
            Sign up
          </button>
        </SlideAnimation>
        <SlideAnimation {...slide(3, 'fromBottom')} class="w-full">
          <MainButton onTap={() => navigation.replace(() => <SignInActivity />)}>Login</MainButton>
        </SlideAnimation>
      </div>
    </main>
  )
}
