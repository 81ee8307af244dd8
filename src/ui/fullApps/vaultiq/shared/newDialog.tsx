import type { ComponentChild } from 'preact'
import type { Navigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'

interface NewDialogOptions {
  /** What it is about; read aloud. */
  label: string
  /** Of the panel: its margins to the screen's edges come on top of 40 at the sides. */
  class?: string
}

/** The wallet's dialogs; closed by a tap beside them, too. */
export const showNewDialog = <Result,>(
  navigation: Navigation,
  builder: () => ComponentChild,
  { label, class: className = '' }: NewDialogOptions,
) =>
  showDialog<Result>(navigation, builder, {
    label,
    class: `rounded-8 bg-white elevation-24 ${className}`,
  })
