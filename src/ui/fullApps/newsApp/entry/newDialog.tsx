import type { ComponentChild } from 'preact'
import type { Navigation } from '@/toolkit/pages/navigation'
import { bounces, showDialog } from '@/toolkit/pages/overlays'

/** Bounces in over the whole app, and still reads as this one does. */
export const showNewDialog = (navigation: Navigation, label: string, content: () => ComponentChild) =>
  showDialog(navigation.outer ?? navigation, () => <div dir="ltr">{content()}</div>, {
    label,
    class: 'scroll-y w-full rounded-10 bg-white elevation-24',
    moves: bounces,
    duration: 400,
  })
