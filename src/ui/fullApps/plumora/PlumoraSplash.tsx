import './plumora.css'
import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { PlumoraOnboarding } from './entry/PlumoraOnboarding'
import { Picture } from './shared/pictures'

/** The demo's first page: shows the logo for a second, then opens the introduction. */
export function PlumoraSplash() {
  useStatusBar('light', '--primary')
  useSplash(1000, () => <PlumoraOnboarding />)
  return (
    <main class="brand-gradient relative flex size-full border-x-0 flex-col items-center justify-center gap-10 text-white">
      <img src="assets/images/fullApps/plumora/plumorawhitelogo.svg" alt="" class="size-150" />
      <h1 class="font-open-sans text-28 font-bold">PLUMORA</h1>
      <img src="assets/images/fullApps/plumora/doodle.png" alt="" class="absolute inset-0 size-full" />
      {/* Preloads the introduction's first picture, so that it is shown as soon as the introduction slides in. */}
      <Picture name="intro_1" class="hidden" />
    </main>
  )
}
