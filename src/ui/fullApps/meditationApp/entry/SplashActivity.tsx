import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { Icon } from '../shared/Icon'
import { MainButton } from '../shared/MainButton'
import { Picture, pictureFiles } from '../shared/pictures'
import { LoginActivity } from './LoginActivity'

/** The welcome page, which follows the introduction. */
export function SplashActivity() {
  useStatusBar('dark', '#c3d3e6')
  const navigation = useNavigation()
  return (
    <main class="relative size-full border-x-0">
      <Picture name="welcome" class="size-full" />
      <div class="absolute inset-0 flex flex-col items-center justify-center pt-[5dvh]">
        <Icon name="meditationLogo.svg" class="h-[calc(100dvh/10.9)]" />
        <p class="px-column-[calc(100dvh/18)] pt-15 text-center text-16/22 text-balance text-quiet">
          This application will help you practice affirmations, get out of stress and become happier.
        </p>
        <MainButton
          preload={pictureFiles('sign-in')}
          class="mt-[calc(100dvh/1.7)] sideways:mt-[45dvh] w-[calc(100vw/2.4)] max-w-240 rounded-30"
          onTap={() => navigation.replace(() => <LoginActivity />)}
        >
          Start
        </MainButton>
      </div>
    </main>
  )
}
