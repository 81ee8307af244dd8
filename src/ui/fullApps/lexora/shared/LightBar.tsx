import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar } from '@/toolkit/controls/Screen'
import { TopBackFoot } from './TopBack'

interface LightBarProps {
  title?: string
  /** What its arrow does, in place of closing the page. */
  onBack?: () => void
}

/** The pale bar that stays on top of a page as that scrolls. */
export function LightBar({ title, onBack }: LightBarProps) {
  return (
    <div class="edge-to-edge keeps-clear sticky top-0 z-2 isolate shrink-0 bg-surface">
      <TopBackFoot titled={Boolean(title)} />
      <AppBar
        centered
        class="[&_h1]:text-28/34 [&_h1]:font-normal"
        leading={<BackButton class="text-primary" onTap={onBack} />}
        title={title}
      />
    </div>
  )
}
