import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar } from '@/toolkit/controls/Screen'

/** The plum bar of pages on a light ground. */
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
