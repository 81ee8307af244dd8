import { useNavigation } from '@/toolkit/pages/navigation'
import { KavriSignIn } from '../entry/KavriSignIn'
import { LineField } from '../shared/InputCard'
import { MainButton } from '../shared/MainButton'
import { PanelPage } from '../shared/PanelPage'
import { useBlurredSheets } from '../shared/useBlurredSheets'
import { passwordUpdated, useDoneSheet } from '../shared/useDoneSheet'

export function KavriPasswordUpdate() {
  const navigation = useNavigation()
  const sheets = useBlurredSheets()
  const showUpdated = useDoneSheet(sheets, passwordUpdated)
  const passwordUpdate = async () => {
    if (await showUpdated()) navigation.replaceAbove('', () => <KavriSignIn />)
  }
  return (
    <PanelPage
      title="Password Update"
      above={sheets.blur}
      class="scroll-y flex flex-col gap-[4dvh] pt-[9dvh] pb-[calc(30px+var(--bottom-inset))] sideways:pt-15 sideways:pb-10"
    >
      <LineField label="Old Password" passwordChar="*" />
      <LineField label="New Password" passwordChar="*" />
      <LineField label="Confirm Password" passwordChar="*" />
      <div class="mt-auto px-column-30">
        <MainButton onTap={passwordUpdate}>Update</MainButton>
      </div>
    </PanelPage>
  )
}
