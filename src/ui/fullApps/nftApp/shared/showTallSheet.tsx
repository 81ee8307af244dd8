import type { ComponentChildren } from 'preact'
import type { Navigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'

/** Covers four fifths of the screen. A pull down or a tap above it closes it, nothing inside does. */
export const showTallSheet = (navigation: Navigation, label: string, content: () => ComponentChildren) =>
  showSheet(
    navigation,
    () => <div class="scroll-y min-h-0 px-20 pt-20 pb-[calc(20px+var(--bottom-inset))]">{content()}</div>,
    { label, tall: true, class: 'h-[80dvh] rounded-t-20 bg-white' },
  )
