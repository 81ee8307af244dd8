import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { MainActivity } from '../home/MainActivity'
import { useEntrance } from '../shared/entrance'
import { ArrowButton, FormScreen, LinkRow } from './FormScreen'
import { DateOfBirthField, EmailField, PasswordRow, PhoneField } from './formFields'
import { SignInActivity } from './SignInActivity'

/** Another way into the shop, whatever the fields hold. */
export function SignupActivity() {
  const navigation = useNavigation()
  const entrance = useEntrance(8)
  const { slide } = entrance
  return (
    <FormScreen title="Sign Up" entrance={entrance}>
      <SlideAnimation {...slide(3, 'fromRight')} class="pb-24">
        <EmailField />
      </SlideAnimation>
      <SlideAnimation {...slide(4, 'fromRight')} class="pb-24">
        <PasswordRow />
      </SlideAnimation>
      <SlideAnimation {...slide(5, 'fromRight')} class="pb-24">
        <PhoneField />
      </SlideAnimation>
      <SlideAnimation {...slide(6, 'fromRight')} class="pb-24">
        <DateOfBirthField />
      </SlideAnimation>
      <SlideAnimation {...slide(7, 'fromRight')} class="pt-10">
        <ArrowButton onTap={() => navigation.replace(() => <MainActivity />)} />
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
