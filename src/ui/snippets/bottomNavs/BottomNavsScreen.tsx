import './bottomNavs.css'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { FilledTabBar } from './FilledTabBar'
import { FloatingCircleBar } from './FloatingCircleBar'
import { GrowingPillBar } from './GrowingPillBar'
import { IconTileBar } from './IconTileBar'
import { LabelledBar } from './LabelledBar'
import { liftedItems, navItems, navTabs } from './navItems'
import { TintedIconBar } from './TintedIconBar'
import { UnderlinedTabBar } from './UnderlinedTabBar'

export function BottomNavsScreen() {
  useStatusBar('light', '--background')
  return (
    <main class="scroll-y flex size-full flex-col gap-[3dvh] px-[4vw] py-[5dvh] *:shrink-0">
      <TintedIconBar items={navItems} />
      <IconTileBar items={navItems} />
      <GrowingPillBar items={navItems} />
      <LabelledBar items={navItems} />
      <FilledTabBar items={navTabs} />
      <UnderlinedTabBar items={navTabs} />
      <FloatingCircleBar items={liftedItems} />
    </main>
  )
}
