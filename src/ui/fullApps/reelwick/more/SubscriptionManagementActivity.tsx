import { Screen } from '@/toolkit/controls/Screen'
import { PageBar } from '../shared/PageBar'
import { MoreListTileUI } from './MoreListTileUI'

export function SubscriptionManagementActivity() {
  return (
    <Screen appBar={<PageBar title="Subscription Management" />}>
      <h2 class="px-column-20 pt-16 pb-4 text-14 text-secondary">Purchase History</h2>
      <MoreListTileUI title="Management Subscription" />
    </Screen>
  )
}
