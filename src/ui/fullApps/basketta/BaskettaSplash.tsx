import { useSplash } from '@/toolkit/pages/splash'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import './basketta.css'
import { BaskettaOnboarding } from './entry/BaskettaOnboarding'
import { Logo } from './shared/Logo'

export function BaskettaSplash() {
  useStatusBar('light', '--primary')
  useSplash(1000, () => <BaskettaOnboarding />)
  return (
    <main class="baskettagradient flex size-full items-center justify-center">
      <Logo />
    </main>
  )
}
