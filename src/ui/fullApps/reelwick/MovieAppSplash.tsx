import './reelwick.css'
import { usePortraitLock } from '@/toolkit/pages/portraitLock'
import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { LoginActivity } from './entry/LoginActivity'

/**
 * The demo's first page: shows the logo for a second, then opens the login page. The pages from here to the home page
 * replace one another, so going back from any of them leads to the catalogue.
 */
export function MovieAppSplash() {
  useStatusBar('light')
  usePortraitLock()
  useSplash(1000, () => <LoginActivity />)
  return (
    <main class="flex size-full items-center justify-center">
      <img src="assets/images/fullApps/reelwick/svg/logo.svg" alt="Reelwick" class="size-140" />
      {/* Preloads the picture of the next page, so that it is shown as soon as that page slides in. */}
      <img src="assets/images/fullApps/reelwick/svg/bg01.svg" alt="" hidden />
    </main>
  )
}
