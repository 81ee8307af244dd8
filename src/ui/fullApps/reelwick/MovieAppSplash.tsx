import './reelwick.css'
import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { useUpright } from '@/toolkit/pages/upright'
import { LoginActivity } from './entry/LoginActivity'

/** What the catalogue opens. The steps into the cinema replace one another: back leaves from each of them. */
export function MovieAppSplash() {
  useStatusBar('light')
  useUpright()
  useSplash(1000, () => <LoginActivity />)
  return (
    <main class="flex size-full items-center justify-center">
      <img src="assets/images/fullApps/reelwick/svg/logo.svg" alt="Reelwick" class="size-140" />
      {/* Fetched unseen: the next page slides in with its picture. */}
      <img src="assets/images/fullApps/reelwick/svg/bg01.svg" alt="" hidden />
    </main>
  )
}
