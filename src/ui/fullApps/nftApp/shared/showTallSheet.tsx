import type { ComponentChildren } from 'preact'
import type { Navigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'

/** For the last element in a tall sheet. */
export const SHEET_BOTTOM_PADDING = 'pb-[calc(20px+var(--bottom-inset))]'

/**
 * Shows a sheet that covers four fifths of the screen. The user closes it by going back, by swiping it down or by
 * tapping above it. No button inside closes it.
 */
export const showTallSheet = (navigation: Navigation, label: string, content: () => ComponentChildren) =>
  showSheet(
    navigation,
    () => (
      <div class="scroll-y min-h-0 px-(--side) pt-20">
        {/* The sheet already has the page's side padding, so a `WideButton` inside it gets only 20 px more. */}
        <div class="[--side:20px]">{content()}</div>
      </div>
    ),
    { label, tall: true, class: 'h-[80dvh] rounded-t-20 bg-white' },
  )
