import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar } from '@/toolkit/controls/Screen'

/** The plum bar of pages on a light ground. */
export const SetAppbar = ({ title }: { title: string }) => (
  <AppBar title={title} centered statusIcons="light" class="bg-primary text-white" leading={<BackButton />} />
)
