import { Screen } from '@/toolkit/controls/Screen'
import { useAnimation } from '@/toolkit/motion/animation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { DoctorHomeScreen } from '../home/DoctorHomeScreen'
import { BottomButton, Button } from '../shared/DoctorDesignConfig'
import { Logo } from '../shared/Logo'
import { SlideAnimation } from '../shared/motion'

/** The last page of the sign-up. Also shown after the user has edited their profile. */
export function DoctorCongratsScreen() {
  useStatusBar('dark')
  const navigation = useNavigation()
  const drop = { slideDirection: 'fromTop', animationController: useAnimation(1000) } as const
  return (
    <Screen
      bottomBar={
        <SlideAnimation {...drop}>
          <BottomButton>
            <Button onTap={() => navigation.replace(() => <DoctorHomeScreen />)}>Go to homepage</Button>
          </BottomButton>
        </SlideAnimation>
      }
    >
      <main class="flex flex-col items-center pt-[25dvh] text-center">
        <SlideAnimation {...drop}>
          <Logo />
        </SlideAnimation>
        <SlideAnimation {...drop} class="mt-[10dvh] text-26 font-bold text-primary">
          <h1>Congrats!</h1>
        </SlideAnimation>
        <SlideAnimation {...drop} class="mt-[4dvh] font-semibold text-on-background">
          Your account is ready to use
        </SlideAnimation>
      </main>
    </Screen>
  )
}
