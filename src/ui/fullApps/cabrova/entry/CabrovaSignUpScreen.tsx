import type { ComponentChildren } from 'preact'
import { type AnimationControls, useAnimation } from '@/toolkit/motion/animation'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { HomePage } from '../home/HomePage'
import { AnimatedFadeAnimation } from '../shared/AnimatedFadeAnimation'
import { BigButton } from '../shared/BigButton'
import { EmailField, FormFrame, FormTitle, NameField, PasswordField, PhoneField } from './formFrame'
import { SocialMedia, SocialMediaText, TermText } from './socialMedia'

export function CabrovaSignUpScreen() {
  const navigation = useNavigation()
  const slideIn = useAnimation(2000)
  return (
    <FormFrame image="login" titleClass="h-[22dvh] pb-20">
      <SlidingRow from="left" slideIn={slideIn}>
        <FormTitle title="Sign Up Now">Please fill the details and create account</FormTitle>
      </SlidingRow>
      <SlidingRow from="right" slideIn={slideIn}>
        <NameField />
      </SlidingRow>
      <SlidingRow from="right" slideIn={slideIn}>
        <EmailField />
      </SlidingRow>
      <SlidingRow from="left" slideIn={slideIn}>
        <PhoneField />
      </SlidingRow>
      <SlidingRow from="left" slideIn={slideIn}>
        <PasswordField />
      </SlidingRow>
      <AnimatedFadeAnimation delay={2.5} class="pt-15 pb-[4.5dvh]">
        <BigButton dark onTap={() => navigation.push(() => <HomePage />)}>
          Create New Account
        </BigButton>
      </AnimatedFadeAnimation>
      <SocialMediaText />
      <SocialMedia slideIn={slideIn} />
      <div class="pt-[4dvh]">
        <TermText />
      </div>
    </FormFrame>
  )
}

interface SlidingRowProps {
  from: 'left' | 'right'
  slideIn: AnimationControls
  children: ComponentChildren
}

const SlidingRow = ({ from, slideIn, children }: SlidingRowProps) => (
  <SlideAnimation
    position={3}
    itemCount={10}
    slideDirection={from === 'left' ? 'fromLeft' : 'fromRight'}
    animationController={slideIn}
    class="pb-[1.5dvh]"
  >
    {children}
  </SlideAnimation>
)
