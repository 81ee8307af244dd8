import { Screen } from '@/toolkit/controls/Screen'
import { LineField } from '../shared/LineField'
import { PageBar } from '../shared/PageBar'
import { YellowButton } from '../shared/YellowButton'
import { MoreListTileUI } from './MoreListTileUI'

const accountList = ['Change Email', 'Change Password', 'Devices Registered']

/** The account page. The names in its fields aren't saved: they are lost when the page closes. */
export function AccountActivity() {
  return (
    <Screen appBar={<PageBar title="Account" />}>
      <div class="scroll-y size-full">
        <div class="flex flex-col gap-16 px-column-20 pt-8 pb-20">
          <LineField hint="First Name" />
          <LineField hint="Last Name" />
          <YellowButton class="mt-16 rounded-10">Save Changes</YellowButton>
        </div>
        {accountList.map((entry) => (
          <MoreListTileUI key={entry} title={entry} />
        ))}
      </div>
    </Screen>
  )
}
