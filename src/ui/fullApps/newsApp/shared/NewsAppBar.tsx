import type { ComponentChild } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar } from '@/toolkit/controls/Screen'

interface NewsAppBarProps {
  title: string
  /** Shown instead of the back button; `null` for nothing. */
  leading?: ComponentChild
  actions?: ComponentChild
  class?: string
}

/** The blue app bar of nearly every page. */
export function NewsAppBar({
  title,
  leading = <BackButton />,
  actions,
  class: className = 'elevation-3',
}: NewsAppBarProps) {
  return (
    <AppBar
      centered
      leading={leading}
      title={<b>{title}</b>}
      actions={actions}
      class={`bg-primary text-white ${className}`}
      statusIcons="light"
    />
  )
}
