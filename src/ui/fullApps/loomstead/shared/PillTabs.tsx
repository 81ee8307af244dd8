import type { PagerModel } from '@/toolkit/controls/Pager'
import { TabStrip } from '@/toolkit/controls/TabStrip'

interface PillTabsProps {
  tabs: readonly string[]
  pager: PagerModel
  label: string
  class?: string
  tabClass?: string
}

/** The tabs of a pager. An orange pill behind the selected tab moves along when the user swipes the pages. */
export function PillTabs({ pager, tabClass = '', ...props }: PillTabsProps) {
  return (
    <TabStrip
      {...props}
      chosen={pager.chosen}
      position={pager.position}
      class={`py-8 ${props.class ?? ''}`}
      tabClass={`h-40 rounded-20 text-center font-medium text-quiet transition-colors aria-selected:text-white ${tabClass}`}
      lineClass="-z-1 h-40 -translate-y-8 rounded-20 bg-accent drop-shadow-2"
    />
  )
}
