import type { ComponentChild } from 'preact'
import type { Navigation } from '@/toolkit/pages/navigation'
import { bounces, showDialog } from '@/toolkit/pages/overlays'

interface NewDialogOptions {
  /** What it is about; read aloud. */
  label: string
  /** Reaches almost to the edges of the screen. */
  wide?: boolean
}

/** The wallet's dialogs spring into place. */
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
