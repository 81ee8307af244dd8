import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useEntrance } from '../shared/entrance'
import { ArrowButton, FormScreen } from './FormScreen'
import { EmailField } from './formFields'

/** A form to reset the password. It doesn't send a link: its arrow button does nothing. */
export function ForgotPasswordActivity() {
  const entrance = useEntrance(10)
  const { slide } = entrance
  return (
    <FormScreen title="Forgot Password" entrance={entrance}>
      <SlideAnimation {...slide(3, 'fromRight')} class="pb-30">
        <p class="text-16/24 text-quiet">
          Please enter your email address. You will receive a link to create a new password via email.
        </p>
      </SlideAnimation>
      <SlideAnimation {...slide(4, 'fromRight')} class="pb-30">
        <EmailField />
      </SlideAnimation>
      <SlideAnimation {...slide(5, 'fromRight')}>
        <ArrowButton />
      </SlideAnimation>
    </FormScreen>
  )
}
