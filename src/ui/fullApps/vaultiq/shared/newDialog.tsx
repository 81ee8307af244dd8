import type { ComponentChild } from 'preact'
import type { Navigation } from '@/toolkit/pages/navigation'
import { bounces, showDialog } from '@/toolkit/pages/overlays'

interface NewDialogOptions {
  /** Accessible name of the dialog. */
  label: string
  /** Whether the dialog is almost as wide as the screen. */
  wide?: boolean
}

/** Opens a dialog that bounces into place. */
export const showNewDialog = <Result,>(
  navigation: Navigation,
  builder: () => ComponentChild,
  { label, wide = false }: NewDialogOptions,
) =>
  showDialog<Result>(navigation, builder, {
    label,
    moves: bounces,
    duration: 400,
    class: `rounded-8 bg-white elevation-24 ${wide ? '-mx-25 w-[calc(100vw-30px)]' : ''}`,
  })
