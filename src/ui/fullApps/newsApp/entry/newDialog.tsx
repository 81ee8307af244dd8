import type { ComponentChild } from 'preact'
import type { Navigation } from '@/toolkit/pages/navigation'
import { bounces, showDialog } from '@/toolkit/pages/overlays'

/**
 * Shows a dialog that bounces in. It opens outside the `NestedApp`, which sets the direction of its pages to
 * left-to-right, so the dialog has to set the direction itself.
 */
export const showNewDialog = (navigation: Navigation, label: string, content: () => ComponentChild) =>
  showDialog(navigation.outer ?? navigation, () => <div dir="ltr">{content()}</div>, {
    label,
    class: 'scroll-y w-full rounded-10 bg-white elevation-24',
    moves: bounces,
    duration: 400,
  })
