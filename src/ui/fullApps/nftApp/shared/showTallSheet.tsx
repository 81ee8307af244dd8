import type { ComponentChildren } from 'preact'
import type { Navigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'

/** The room that its content leaves at the end. */
export const SHEET_END = 'pb-[calc(20px+var(--bottom-inset))]'

/** Covers four fifths of the screen. A pull down or a tap above it closes it, nothing inside does. */
export const showTallSheet = (navigation: Navigation, label: string, content: () => ComponentChildren) =>
  showSheet(
    navigation,
    () => (
      <div class="scroll-y min-h-0 px-(--side) pt-20">
        {/* The sheet has a margin of its own: a wide button in it adds only this much. */}
        <div class="[--side:20px]">{content()}</div>
      </div>
    ),
    { label, tall: true, class: 'h-[80dvh] rounded-t-20 bg-white' },
  )
