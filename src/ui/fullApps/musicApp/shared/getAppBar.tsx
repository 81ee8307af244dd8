import { BackButton } from '@/toolkit/controls/BackButton'
import { AppBar } from '@/toolkit/controls/Screen'

/** Returns an app bar with a back arrow. On a tab, the arrow closes the main page with all its tabs. */
export const getAppBar = (title: string) => (
  <AppBar title={title} centered leading={<BackButton />} class="bg-[#fafafa] elevation-1" />
)
