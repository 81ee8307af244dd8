import { useComputed, useSignal } from '@preact/signals'
import { IconButton } from '@/toolkit/controls/IconButton'
import { screenSize } from '@/toolkit/device/screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { usePortraitLock } from '@/toolkit/pages/portraitLock'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import BackIcon from '~icons/ic/baseline-arrow-back'
import ForwardIcon from '~icons/ic/baseline-arrow-forward'
import { categoryList } from '../shared/categoryList'
import { Picture, pictureFiles } from '../shared/pictures'
import { CategoryActivity } from './CategoryActivity'
import { ForgotPasswordActivity } from './ForgotPasswordActivity'
import { ShowEmail, ShowPassword } from './formFields'
import { SignupActivity } from './SignupActivity'

/** A sign-in page that accepts any input: nothing is checked or sent. */
export function LoginActivity() {
  useStatusBar('light', '--slate')
  usePortraitLock()
  const navigation = useNavigation()
  const enter = () => navigation.replace(() => <CategoryActivity />)
  return (
    <main class="scroll-y size-full border-x-0">
      <div class="relative h-dvh min-h-560">
        <Picture name="sign-in" class="h-[calc(100dvh/1.5)] w-full" />
        <div class="safe-sides absolute inset-x-0 top-0 flex items-center justify-between px-8 pt-[max(12px,var(--top-inset))] text-white">
          <IconButton label="Back" onTap={() => navigation.pop()}>
            <BackIcon class="rtl:-scale-x-100" />
          </IconButton>
          <button
            type="button"
            data-preload={pictureFiles(...categoryList)}
            class="ink h-48 rounded-24 px-12 font-heading text-18 uppercase"
            onClick={enter}
          >
            Skip
          </button>
        </div>
        <h1 class="absolute top-[calc(100dvh/4.9)] mx-column-[calc(100vw/12)] bg-linear-to-r from-[#0e5d74] via-[#113958] to-[#141e32] bg-clip-text font-heading text-40/47 font-bold whitespace-pre-line text-transparent">
          {'Welcome \nBack!'}
        </h1>
        <SignInPanel onEnter={enter} />
      </div>
    </main>
  )
}

function SignInPanel({ onEnter }: { onEnter: () => void }) {
  const navigation = useNavigation()
  const email = useSignal('corwin.dale@example.com')
  const password = useSignal('908070')
  const clip = useComputed(() => {
    const { width, height } = screenSize.value
    return `clip-path:path("${roundedDiagonalShape(width, Math.max(height, 560))}")`
  })
  return (
    <section class="absolute inset-x-0 bottom-0 h-[calc(100%/1.9)]">
      <div class="absolute inset-0 bg-background rtl:-scale-x-100" style={clip} />
      <div class="relative px-column-[calc(100vw/12)] pt-[calc(100dvh/10.2)]">
        <button
          type="button"
          aria-label="Sign in"
          data-preload={pictureFiles(...categoryList)}
          class="ink ms-auto flex h-[calc(100dvh/14)] min-h-44 w-[calc(100vw/6.4)] max-w-90 min-w-56 items-center justify-center rounded-30 button-shadow-color text-24 text-white"
          onClick={onEnter}
        >
          <ForwardIcon class="rtl:-scale-x-100" />
        </button>
        <h2 class="font-heading text-24/29 text-black">Please Sign In</h2>
        <ShowEmail value={email} />
        <ShowPassword value={password} />
        <div class="flex justify-between font-heading text-18 text-link underline">
          <button
            type="button"
            class="ink h-44 rounded-4"
            onClick={() => navigation.push(() => <ForgotPasswordActivity />)}
          >
            Forgot password?
          </button>
          <button
            type="button"
            class="ink h-44 rounded-4"
            onClick={() => navigation.push(() => <SignupActivity />)}
          >
            Sign up
          </button>
        </div>
      </div>
    </section>
  )
}

/**
 * Returns the panel's shape as an SVG path. The upper edge slopes down to the left, into a rounded corner that has the
 * same size on every screen.
 */
const roundedDiagonalShape = (width: number, height: number) => `M0 0V${height}H${width}V0L40 70Q10 85 0 120Z`
