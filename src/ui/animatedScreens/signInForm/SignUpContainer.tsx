import { useComputed } from '@preact/signals'
import type { AnimationControls } from '@/toolkit/motion/animation'
import CloseIcon from '~icons/ic/baseline-close'
import PersonIcon from '~icons/ic/baseline-person'
import TextIcon from '~icons/ic/baseline-subject'
import MailIcon from '~icons/ic/outline-email'
import LockIcon from '~icons/ic/outline-lock'
import { signUp, toggle } from './choreography'
import { FormField, LogoRow } from './formParts'

/** The tab at the edge of the screen, which grows into the sign-up form when tapped. */
export function SignUpContainer({ animationController }: { animationController: AnimationControls }) {
  const style = useComputed(() => signUp(animationController.progress.value))
  const showSignUpForm = useComputed(() => animationController.phase.value === 'atEnd')
  const onTap = () => toggle(animationController)
  return (
    <div
      class={`absolute end-0 top-0 mx-10 overflow-hidden rounded-30 border border-white bg-primary text-white will-change-transform sideways:max-h-280 ${
        showSignUpForm.value ? 'max-w-[calc(100%-20px)]' : ''
      }`}
      style={style}
    >
      {showSignUpForm.value ? (
        <SignUpForm onClose={onTap} />
      ) : (
        <button
          type="button"
          aria-label="Sign up"
          class="flex size-full items-center justify-center"
          onClick={onTap}
        >
          <TextIcon class="shrink-0 text-50 sideways:text-28" />
        </button>
      )}
    </div>
  )
}

const SignUpForm = ({ onClose }: { onClose: () => void }) => (
  <div class="scroll-y size-full p-30 short:py-18">
    <div class="flex items-center justify-between">
      <LogoRow />
      <button type="button" aria-label="Close" class="dims" onClick={onClose}>
        <CloseIcon class="text-45" />
      </button>
    </div>
    <h1 class="mt-10 text-25/30 short:mt-0 font-bold">Sign Up for Free, Now.</h1>
    <div class="my-15 flex flex-col gap-10 short:mt-8 sideways:grid sideways:grid-cols-3">
      <FormField label="Username" icon={PersonIcon} class={FIELD} />
      <FormField label="E-mail" type="email" icon={MailIcon} class={FIELD} />
      <FormField label="Password" passwordChar="•" icon={LockIcon} class={FIELD} />
    </div>
    <button
      type="button"
      class="ink mb-15 h-50 short:mb-0 w-full rounded-10 bg-white text-center font-bold text-primary"
      onClick={() => console.log('Tapped')}
    >
      SIGN IN
    </button>
  </div>
)

const FIELD = 'border-white bg-primary caret-white'
