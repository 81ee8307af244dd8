import type { Signal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { TabStrip } from '@/toolkit/controls/TabStrip'

interface ChipsProps {
  chips: readonly ComponentChild[]
  chosen: Signal<number>
  label: string
  /** Classes of each chip, for the radius and the width of its border. */
  chipClass: string
}

/** A row of outlined chips. The selected one is filled. */
export function Chips({ chips, chosen, label, chipClass }: ChipsProps) {
  return (
    <TabStrip
      tabs={chips}
      chosen={chosen}
      label={label}
      class="shrink-0 gap-[2vw] px-[6vw] py-8"
      tabClass={`flex h-40 min-w-52 items-center justify-center gap-4 border-primary bg-white px-14 text-14 text-primary transition-colors aria-selected:bg-primary aria-selected:text-white ${chipClass}`}
      lineClass="hidden"
    />
  )
}
