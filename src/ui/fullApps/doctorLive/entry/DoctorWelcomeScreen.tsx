import { useAnimation } from '@/toolkit/motion/animation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { Button, OutlinedButton } from '../shared/DoctorDesignConfig'
import { Logo } from '../shared/Logo'
import { SlideAnimation } from '../shared/motion'
import { DoctorSignInScreen } from './DoctorSignInScreen'
import { DoctorSignUpScreen } from './DoctorSignUpScreen'

export function DoctorWelcomeScreen() {
  useStatusBar('dark')
  const navigation = useNavigation()
  const drop = useAnimation(1000)
  return (
    <main class="flex size-full flex-col items-center px-[6vw] pt-[25dvh]">
      <SlideAnimation slideDirection="fromTop" animationController={drop}>
        <Logo />
      </SlideAnimation>
      <h1 class="mt-[5dvh] mb-[10dvh] text-22 font-bold">
        Welcome to <span class="text-on-background">Dr. </span>
        <span class="text-primary">Live</span>
      </h1>
      <Button onTap={() => navigation.replace(() => <DoctorSignUpScreen />)}>Sign Up</Button>
      <div class="h-[2dvh]" />
      <OutlinedButton onTap={() => navigation.replace(() => <DoctorSignInScreen />)}>Sign In</OutlinedButton>
    </main>
  )
}
