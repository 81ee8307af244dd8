import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import './basketta.css'
import { BaskettaOnboarding } from './entry/BaskettaOnboarding'
import { Logo } from './shared/Logo'
import { Picture } from './shared/pictures'

export function BaskettaSplash() {
  useStatusBar('light', '--primary')
  useSplash(1000, () => <BaskettaOnboarding />)
  return (
    <main class="baskettagradient flex size-full items-center justify-center">
      <Logo />
      {/* Preloads the first picture of the next page. */}
      <Picture name="intro_1" class="invisible absolute size-1" />
    </main>
  )
}
