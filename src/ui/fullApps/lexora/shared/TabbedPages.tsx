import type { ComponentChild } from 'preact'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import { LightBar } from './LightBar'

interface TabbedPagesProps {
  tabs: readonly string[]
  onBack: () => void
  children: (page: number) => ComponentChild
}

/** A page with a list for each tab. The app bar and the tabs stay in view while a list scrolls. */
export function TabbedPages({ tabs, onBack, children }: TabbedPagesProps) {
  const pager = usePager(tabs.length)
  return (
    <div class="scroll-y px-safe size-full">
      <LightBar onBack={onBack} />
      <TabStrip
        tabs={tabs}
        chosen={pager.chosen}
        position={pager.position}
        class="edge-to-edge safe-sides sticky top-[calc(56px+var(--top-inset))] z-1 bg-surface"
        tabClass="h-48 grow basis-0 text-center text-13 font-bold text-[#011738] transition-colors aria-selected:text-primary"
      />
      <Pager pager={pager} autoHeight>
        {children}
      </Pager>
    </div>
  )
}
