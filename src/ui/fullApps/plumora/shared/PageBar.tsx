import type { ComponentChild } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar } from '@/toolkit/controls/Screen'

/** The white app bar of the shop's pages. Its back arrow closes the page, or calls `onBack` instead if given. */
export function PageBar({ title, onBack }: { title: ComponentChild; onBack?: () => void }) {
  return (
    <AppBar class="bg-white text-primary elevation-5" leading={<BackButton onTap={onBack} />} title={title} />
  )
}
