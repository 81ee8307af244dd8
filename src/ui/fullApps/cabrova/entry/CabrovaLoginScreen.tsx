import { useSignal } from '@preact/signals'
import { CheckBox } from '@/toolkit/controls/choices'
import { useAnimation } from '@/toolkit/motion/animation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { HomePage } from '../home/HomePage'
import { AnimatedFadeAnimation } from '../shared/AnimatedFadeAnimation'
import { BigButton } from '../shared/BigButton'
import { CabrovaForgotPass } from './CabrovaForgotPass'
import { CabrovaSignUpScreen } from './CabrovaSignUpScreen'
import { EmailField, FormFrame, FormTitle, PasswordField } from './formFrame'
import { SocialMedia, SocialMediaText, TermText } from './socialMedia'

export function CabrovaLoginScreen() {
  const navigation = useNavigation()
  const slideIn = useAnimation(2000)
  return (
    <FormFrame image="login" titleClass="h-[22dvh] pb-20">
      <AnimatedFadeAnimation delay={1}>
        <FormTitle title="Welcome Back!">Please login to your Account</FormTitle>
      </AnimatedFadeAnimation>
      <AnimatedFadeAnimation delay={1.3} class="pt-[2dvh]">
        <EmailField />
      </AnimatedFadeAnimation>
      <AnimatedFadeAnimation delay={1.6} class="pt-[1.5dvh]">
        <PasswordField />
      </AnimatedFadeAnimation>
      <AnimatedFadeAnimation delay={1.9} class="pt-8">
        <RememberOrForgotPwd />
      </AnimatedFadeAnimation>
      {/* The delays below are intentionally shorter, so the buttons fade in before the text fields above. */}
      <AnimatedFadeAnimation delay={1.12} class="pt-[1.5dvh]">
        <BigButton onTap={() => navigation.replace(() => <HomePage />)}>Login</BigButton>
      </AnimatedFadeAnimation>
      <AnimatedFadeAnimation delay={1.15} class="pt-12 pb-[4.5dvh]">
        <BigButton dark onTap={() => navigation.push(() => <CabrovaSignUpScreen />)}>
          Create New Account
        </BigButton>
      </AnimatedFadeAnimation>
      <AnimatedFadeAnimation delay={1.18}>
        <SocialMediaText />
      </AnimatedFadeAnimation>
      <SocialMedia slideIn={slideIn} />
      <AnimatedFadeAnimation delay={1.24} class="pt-[4.5dvh]">
        <TermText />
      </AnimatedFadeAnimation>
    </FormFrame>
  )
}

function RememberOrForgotPwd() {
  const navigation = useNavigation()
  const remember = useSignal(true)
  return (
    <div class="mx-[calc(var(--side)-8px)] flex items-center justify-between text-14 text-[#7b859a]">
      <CheckBox on={remember}>Remember Me</CheckBox>
      <button
        type="button"
        class="ink h-48 rounded-8 px-8"
        onClick={() => navigation.push(() => <CabrovaForgotPass />)}
      >
        Forgot Password?
      </button>
    </div>
  )
}
