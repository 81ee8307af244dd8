import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar } from '@/toolkit/controls/Screen'
import { TopBackStrip } from './TopBack'

interface LightBarProps {
  title?: string
  /** Called when the back arrow is tapped, instead of closing the page. */
  onBack?: () => void
}

/** A light app bar that stays at the top while the page scrolls. */
export function LightBar({ title, onBack }: LightBarProps) {
  return (
    <div class="edge-to-edge safe-sides sticky top-0 z-2 isolate shrink-0 bg-surface">
      <TopBackStrip titled={Boolean(title)} />
      <AppBar
        centered
        class="[&_h1]:text-28/34 [&_h1]:font-normal"
        leading={<BackButton class="text-primary" onTap={onBack} />}
        title={title}
      />
    </div>
  )
}
