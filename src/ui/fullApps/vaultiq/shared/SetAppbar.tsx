import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar } from '@/toolkit/controls/Screen'

/** The plum app bar of pages with a light background. */
export function SetAppbar({ title }: { title: string }) {
  return (
    <AppBar
      title={title}
      centered
      statusIcons="light"
      class="bg-primary text-white"
      leading={<BackButton />}
    />
  )
}
