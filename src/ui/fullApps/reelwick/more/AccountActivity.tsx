import { signal, useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { LineField } from '../shared/LineField'
import { PageBar } from '../shared/PageBar'
import { YellowButton } from '../shared/YellowButton'
import { MoreListTileUI } from './MoreListTileUI'

const accountList = ['Change Email', 'Change Password', 'Devices Registered']

/** As they were last saved. */
const saved = signal({ firstName: '', lastName: '' })

export function AccountActivity() {
  const navigation = useNavigation()
  const firstName = useSignal(saved.value.firstName)
  const lastName = useSignal(saved.value.lastName)
  const save = () => {
    saved.value = { firstName: firstName.value, lastName: lastName.value }
    navigation.pop()
  }
  return (
    <Screen appBar={<PageBar title="Account" />}>
      <div class="scroll-y size-full">
        <div class="flex flex-col gap-16 px-column-20 pt-8 pb-20">
          <LineField value={firstName} hint="First Name" />
          <LineField value={lastName} hint="Last Name" />
          <YellowButton class="mt-16 rounded-10" onTap={save}>
            Save Changes
          </YellowButton>
        </div>
        {accountList.map((entry) => (
          <MoreListTileUI key={entry} title={entry} />
        ))}
      </div>
    </Screen>
  )
}
