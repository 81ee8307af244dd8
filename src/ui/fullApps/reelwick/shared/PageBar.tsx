import type { ComponentChild } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar } from '@/toolkit/controls/Screen'

interface PageBarProps {
  title?: ComponentChild
  /** Called by the back arrow instead of closing the page. */
  onBack?: () => void
  actions?: ComponentChild
}

/** The app bar of the pages with a back arrow. */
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
