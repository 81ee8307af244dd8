import './musicApp.css'
import { useSplash } from '@/toolkit/pages/splash'
import { useHiddenStatusBar, useStatusBar } from '@/toolkit/pages/statusBar'
import { LogInOptions } from './entry/LogInOptions'

/** The demo's first page: shows the logo for three seconds, then opens the sign-in options. */
export function MusicSplashScreen() {
  useStatusBar('light', '--primary')
  useHiddenStatusBar()
  useSplash(3000, () => <LogInOptions />)
  return (
    <main class="flex size-full items-center justify-center bg-primary">
      <img src="assets/images/fullApps/music/logo.svg" alt="Music" class="w-[calc(0.5*var(--form))]" />
    </main>
  )
}
