import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar } from '@/toolkit/controls/Screen'

/** The transparent app bar of the sign-in and payment pages. */
export function TitleBar({ title }: { title: string }) {
  return (
    <AppBar
      centered
      class="[&_h1]:inset-x-46 [&_h1]:text-28/34 [&_h1]:font-normal"
      leading={<BackButton class="text-primary" />}
      title={title}
    />
  )
}
