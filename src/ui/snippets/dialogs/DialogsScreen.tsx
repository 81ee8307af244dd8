import './dialogs.css'
import type { ComponentChild } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { themeAndRTL } from '@/ui/theme/themeAndRTL'
import { DialogListButton } from './DialogListButton'
import { NoInternetDialog } from './NoInternetDialog'
import { SuccessDialog } from './SuccessDialog'
import { YesNoDialog } from './YesNoDialog'

export function DialogsScreen() {
  useStatusBar('light', themeAndRTL.value.theme.primary)
  const navigation = useNavigation()
  /** `class` replaces the default background and shadow, because each of these dialogs renders its own card. */
  const show = (label: string, dialog: ComponentChild, dismissible: boolean) =>
    showDialog(navigation, () => dialog, { label, dismissible, class: 'w-full' })
  return (
    <main class="scroll-y size-full bg-primary pt-[15dvh]">
      <DialogListButton onClick={() => show('Oops!', <NoInternetDialog />, true)}>Dialog 1</DialogListButton>
      <DialogListButton
        onClick={() => show('Success!', <SuccessDialog picture="assets/images/dialogs/panda.svg" />, false)}
      >
        Dialog 2
      </DialogListButton>
      <DialogListButton
        onClick={() => show('Alert!', <YesNoDialog picture="assets/images/dialogs/info.svg" />, false)}
      >
        Dialog 3
      </DialogListButton>
    </main>
  )
}
