import { useNavigation } from '@/toolkit/pages/navigation'
import { HomePage } from '../home/HomePage'
import { ShowDown } from '../shared/entrances'
import { ForgetPassword } from './ForgetPassword'
import { Brand, EmailField, EntryPage, LinkRow, OrContinueWith, PasswordBox, PrimaryButton } from './formRows'
import { RegistrationContent } from './RegistrationContent'

/** The login page. It accepts any input, and sends nothing. */
export function LoginContent() {
  const navigation = useNavigation()
  const enter = () => navigation.replace(() => <HomePage />)
  return (
    <EntryPage>
      <div>
        <ShowDown delay={300} class="mt-[7dvh]">
          <Brand />
        </ShowDown>
        <ShowDown delay={400} class="mt-[1dvh]">
          <h1 class="text-26 font-bold">
            Welcome Back{' '}
            <img src="assets/images/emoji/waving-hand.webp" alt="👋" class="inline size-[1.1em]" />
          </h1>
        </ShowDown>
        <ShowDown delay={500} class="mt-[1dvh]">
          <p class="text-16 text-secondary/50">Let's log in, Apply to Jobs!</p>
        </ShowDown>
      </div>
      <div>
        <ShowDown delay={600} class="mt-[6dvh]">
          <EmailField />
        </ShowDown>
        <ShowDown delay={700} class="mt-(--field-gap)">
          <PasswordBox hint="Password" />
        </ShowDown>
        <ShowDown delay={800} class="mt-[4.5dvh]">
          <PrimaryButton onTap={enter}>Log in</PrimaryButton>
        </ShowDown>
        <ShowDown delay={900} class="mt-[5dvh] text-center">
          <button
            type="button"
            class="ink -my-14 rounded-12 px-12 py-14 text-14 font-bold text-primary"
            onClick={() => navigation.push(() => <ForgetPassword />)}
          >
            Forgot Password?
          </button>
        </ShowDown>
      </div>
      <div>
        <OrContinueWith class="mt-[5dvh]" delay={1000} onChoose={enter} />
        <ShowDown delay={1200} class="mt-[2dvh]">
          <LinkRow
            text="Haven't an account?  " // sic
            link="Register"
            onTap={() => navigation.push(() => <RegistrationContent />)}
          />
        </ShowDown>
      </div>
    </EntryPage>
  )
}
