import { useWait } from '@/toolkit/motion/wait'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { PlumoraHome } from '../home/PlumoraHome'
import { AppBtn, useButtonController } from '../shared/AppBtn'
import { FormCard, homePictures, LinkRow, Logo, SetCountryCode, SetMobileNo, SetPass } from './formRows'
import { PlumoraForgotPassword } from './PlumoraForgotPassword'
import { PlumoraSignUp } from './PlumoraSignUp'

/** The login page. It accepts any input, as nothing is checked or sent. */
export function PlumoraLogin() {
  useStatusBar('light', '--primary')
  const navigation = useNavigation()
  const wait = useWait()
  const button = useButtonController()
  const enter = () => navigation.replace(() => <PlumoraHome />)

  const validateAndSubmit = async () => {
    button.forward()
    // The button hasn't started to shrink yet, so `reverse()` ends at once, and the spinner is never shown.
    await button.reverse()
    await wait(500)
    enter()
  }

  return (
    <main class="brand-gradient scroll-y relative size-full" data-preload={homePictures}>
      <div class="flex justify-end pt-[max(40px,var(--top-inset))] pe-20 sideways:absolute sideways:end-0 sideways:pt-10">
        <button
          type="button"
          class="ink -my-4 rounded-4 px-8 py-12 text-16 text-white underline"
          onClick={enter}
        >
          skip
        </button>
      </div>
      <Logo class="mt-10 mb-20" />
      <FormCard>
        <div>
          <h1 class="title-large font-bold text-[#666]">Welcome to Plumora</h1>
          <p class="title-medium text-[#7f7f7f]">the eCommerce app for all business</p>
        </div>
        <div class="contents sideways:grid sideways:grid-cols-2 sideways:items-center sideways:gap-10">
          <SetCountryCode class="h-50 rounded-7 p-10" dialClass="text-12" />
          <SetMobileNo />
        </div>
        <SetPass />
        <button
          type="button"
          class="ink -my-11 self-end rounded-4 py-11 text-16 text-[#666]"
          onClick={() => navigation.push(() => <PlumoraForgotPassword />)}
        >
          Forgot Password?
        </button>
        <AppBtn title="Login" controller={button} onPressed={validateAndSubmit} />
        <LinkRow
          text="Don't have an account? "
          link="Sign Up"
          class="title-medium text-[#7f7f7f]"
          onTap={() => navigation.push(() => <PlumoraSignUp />)}
        />
      </FormCard>
    </main>
  )
}
