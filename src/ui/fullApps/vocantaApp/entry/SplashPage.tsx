import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { ShowUp } from '../shared/entrances'
import { getImagePath } from '../shared/RoundPicture'
import { WelcomePage } from './WelcomePage'

export function SplashPage() {
  useStatusBar('light', '--primary')
  useSplash(3000, () => <WelcomePage />, { duration: 300, reverseDuration: 300 })
  return (
    <main class="flex size-full flex-col items-center justify-center gap-20 bg-primary">
      <img src={getImagePath('jobsplash_logo.svg')} alt="Vocanta" class="size-120" />
      <ShowUp delay={500}>
        <p class="text-24 font-bold">Job Search</p>
      </ShowUp>
    </main>
  )
}
