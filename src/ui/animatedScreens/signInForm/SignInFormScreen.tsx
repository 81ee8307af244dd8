import './signInForm.css'
import { useComputed } from '@preact/signals'
import { useAnimation } from '@/toolkit/motion/animation'
import { RemotePicture } from '@/toolkit/pictures/RemotePicture'
import CheckIcon from '~icons/ic/baseline-check'
import LockIcon from '~icons/ic/baseline-lock'
import MailIcon from '~icons/ic/outline-email'
import { SIGN_IN_MS, SIGN_UP_MS, signIn, toggle } from './choreography'
import { FormField, LogoRow } from './formParts'
import { SignUpContainer } from './SignUpContainer'

export function SignInFormScreen() {
  const signUpController = useAnimation(SIGN_UP_MS)
  return (
    <main class="relative size-full">
      <CloneContainer />
      <MainContainer inert={signUpController.phase.value === 'atEnd'} />
      <SignUpContainer animationController={signUpController} />
    </main>
  )
}

/** A translucent card behind the log-in card. Its lower edge shows below that card. */
const CloneContainer = () => (
  <div class="absolute inset-x-[7.5vw] top-[25dvh] h-[61dvh] short:h-[71dvh] rounded-30 bg-white/50 sideways:inset-y-10 sideways:end-[calc(20%+50px)] sideways:h-auto" />
)

/**
 * The log-in card, which is `inert` while the sign-up form covers it. On a phone in landscape, the title and the social
 * log-in icons are on one side of the card, the fields are on the other, and the sign-up tab is beside the card.
 */
const MainContainer = ({ inert }: { inert: boolean }) => (
  <div
    inert={inert}
    class="scroll-y absolute inset-x-[5vw] top-[25dvh] h-[59dvh] rounded-30 bg-white p-30 short:h-[69dvh] short:pt-20 short:pb-10 sideways:inset-y-20 sideways:end-[calc(20%+30px)] sideways:grid sideways:h-auto sideways:grid-cols-2 sideways:grid-rows-[auto_auto_1fr] sideways:gap-x-30 sideways:pb-20"
  >
    <div class="text-primary">
      <LogoRow />
    </div>
    <h1 class="mt-15 text-30/35 font-bold text-on-background">Log In to Quillon</h1>
    <div class="sideways:col-start-2 sideways:row-span-3 sideways:row-start-1">
      <div class="mt-18 flex flex-col gap-10 text-on-secondary sideways:mt-0">
        <FormField label="E-mail" type="email" icon={MailIcon} class={FIELD} />
        <FormField label="Password" passwordChar="•" icon={LockIcon} class={FIELD} />
      </div>
      <p class="my-15 text-end text-grey short:my-10">Forgot your Password?</p>
      <LogInButton />
    </div>
    <div class="mt-15 flex justify-center short:mt-0 sideways:self-end sideways:justify-start">
      {['google', 'apple', 'facebook'].map((service) => (
        <RemotePicture key={service} file={`signInForm/${service}.webp`} class="m-10 size-50 sideways:ms-0" />
      ))}
    </div>
  </div>
)

const FIELD = 'border-on-secondary bg-white [&_input]:text-on-background'

function LogInButton() {
  const signInController = useAnimation(SIGN_IN_MS)
  const style = useComputed(() => signIn(signInController.progress.value))
  return (
    <button
      type="button"
      class="relative flex h-50 w-full items-center justify-center overflow-hidden rounded-10 border border-on-secondary bg-on-background text-white"
      style={style}
      onClick={() => toggle(signInController)}
    >
      <span class="absolute inset-0 m-auto size-(--fill) max-h-full max-w-full rounded-(--corner) bg-primary" />
      <CheckIcon class="absolute scale-(--check) text-30" />
      <span class="relative scale-(--label) text-14 font-bold">SIGN IN</span>
    </button>
  )
}
