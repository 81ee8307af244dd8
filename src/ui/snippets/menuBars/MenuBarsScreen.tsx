import './menuBars.css'
import { vibrate } from '@/toolkit/device/haptics'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { DiscMenuButton } from './DiscMenuButton'
import { EdgeMenuButton } from './EdgeMenuButton'
import { GlowingMenuButton } from './GlowingMenuButton'
import { GradientMenuButton } from './GradientMenuButton'
import { NotchedBar } from './NotchedBar'
import { OutlinedMenuButton } from './OutlinedMenuButton'
import { PlainMenuButton } from './PlainMenuButton'

/** The same bar six times, each with a different menu button. */
export function MenuBarsScreen() {
  useStatusBar('light', '--background')
  return (
    <main class="scroll-y flex size-full flex-col gap-[4dvh] px-[5vw] py-[5dvh] *:shrink-0">
      <NotchedBar menuButton={<PlainMenuButton onClick={vibrate} />} onSearch={vibrate} />
      <NotchedBar menuButton={<OutlinedMenuButton onClick={vibrate} />} onSearch={vibrate} />
      <NotchedBar menuButton={<GradientMenuButton onClick={vibrate} />} onSearch={vibrate} />
      <NotchedBar menuButton={<EdgeMenuButton onClick={vibrate} />} onSearch={vibrate} />
      <NotchedBar menuButton={<DiscMenuButton onClick={vibrate} />} onSearch={vibrate} />
      <NotchedBar menuButton={<GlowingMenuButton onClick={vibrate} />} onSearch={vibrate} />
    </main>
  )
}
