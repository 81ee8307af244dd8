import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar } from '@/toolkit/controls/Screen'

/** On a tab its arrow leaves the whole player. */
export const getAppBar = (title: string) => (
  <AppBar title={title} centered leading={<BackButton />} class="bg-[#fafafa] elevation-1" />
)
