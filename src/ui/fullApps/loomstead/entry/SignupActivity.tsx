import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useEntrance } from '../shared/entrance'
import { ArrowButton, FormScreen, LinkRow } from './FormScreen'
import { DateOfBirthField, EmailField, PasswordRow, PhoneField } from './formFields'
import { SignInActivity } from './SignInActivity'

/** The sign-up form. It doesn't create an account: its arrow button does nothing. */
export function SignupActivity() {
  const navigation = useNavigation()
  const entrance = useEntrance(8)
  const { slide, replay } = entrance
  return (
    <FormScreen title="Sign Up" entrance={entrance}>
      <SlideAnimation {...slide(3, 'fromRight')} class="pb-24">
        <EmailField />
      </SlideAnimation>
      <SlideAnimation {...slide(4, 'fromRight')} class="pb-24">
        <PasswordRow onEye={replay} />
      </SlideAnimation>
      <SlideAnimation {...slide(5, 'fromRight')} class="pb-24">
        <PhoneField />
      </SlideAnimation>
      <SlideAnimation {...slide(6, 'fromRight')} class="pb-24">
        <DateOfBirthField />
      </SlideAnimation>
      <SlideAnimation {...slide(7, 'fromRight')} class="pt-10">
        <ArrowButton />
      </SlideAnimation>
      <SlideAnimation {...slide(8, 'fromBottom')} class="mt-auto pt-20">
        <LinkRow
          text="Already have an account?"
          link="Sign in"
          onTap={() => navigation.push(() => <SignInActivity />)}
        />
      </SlideAnimation>
    </FormScreen>
  )
}
