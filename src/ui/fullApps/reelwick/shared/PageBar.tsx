import type { ComponentChild } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar } from '@/toolkit/controls/Screen'

interface PageBarProps {
  title?: ComponentChild
  /** In place of closing the page. */
  onBack?: () => void
  actions?: ComponentChild
}

/** The bar of every page that an arrow leads out of. */
export function PageBar({ title, onBack, actions }: PageBarProps) {
  return (
    <AppBar
      class="bg-background"
      statusIcons="light"
      leading={<BackButton onTap={onBack} />}
      title={title}
      actions={actions}
      centered
    />
  )
}
