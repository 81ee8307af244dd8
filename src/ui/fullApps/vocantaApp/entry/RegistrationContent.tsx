import { useNavigation } from '@/toolkit/pages/navigation'
import AccountIcon from '~icons/ic/outline-account-box'
import { CommonAppBar } from '../shared/CommonAppBar'
import { ShowDown } from '../shared/entrances'
import {
  Brand,
  EmailField,
  EntryPage,
  FieldBox,
  LinkRow,
  OrContinueWith,
  PasswordBox,
  PrimaryButton,
} from './formRows'

/**
 * The registration form. "Register" and "Log in" both just lead back to the login page. Nothing is saved, and the two
 * passwords may differ.
 */
export function RegistrationContent() {
  const navigation = useNavigation()
  const leave = () => navigation.pop()
  return (
    <EntryPage>
      {/* On very short screens, this padding makes space for the back button above the brand. */}
      <div class="[@media(height<350px)]:pt-28">
        <CommonAppBar />
        <ShowDown delay={300}>
          <Brand />
        </ShowDown>
        <ShowDown delay={400} class="mt-[1dvh]">
          <h1 class="text-26 font-bold">
            Registration <img src="assets/images/emoji/thumbs-up.webp" alt="👍" class="inline size-[1.1em]" />
          </h1>
        </ShowDown>
        <ShowDown delay={500} class="mt-[1dvh]">
          <p class="text-16 text-secondary/50">Let's Register, Apply to Jobs!</p>
        </ShowDown>
      </div>
      <div>
        <ShowDown delay={600} class="mt-[4dvh] sideways:mt-0">
          <FieldBox hint="Full Name" leading={<AccountIcon />} />
        </ShowDown>
        <ShowDown delay={700} class="mt-(--field-gap)">
          <EmailField />
        </ShowDown>
        <ShowDown delay={800} class="mt-(--field-gap)">
          <PasswordBox hint="Password" />
        </ShowDown>
        <ShowDown delay={900} class="mt-(--field-gap)">
          <PasswordBox hint="Confirm Password" />
        </ShowDown>
        <ShowDown delay={1000} class="mt-[4.5dvh]">
          <PrimaryButton onTap={leave}>Register</PrimaryButton>
        </ShowDown>
      </div>
      <div>
        <OrContinueWith class="mt-[4dvh]" delay={1100} />
        <ShowDown delay={1300}>
          <LinkRow text="Have an account?  " link="Log in" onTap={leave} />
        </ShowDown>
      </div>
    </EntryPage>
  )
}
