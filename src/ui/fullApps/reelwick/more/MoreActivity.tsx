import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import { MainActivity } from '../home/MainActivity'
import { PageBar } from '../shared/PageBar'
import { AccountActivity } from './AccountActivity'
import { ContinueWatchingActivity } from './ContinueWatchingActivity'
import { DownloadPreferenceActivity } from './DownloadPreferenceActivity'
import { HelpActivity, LegalActivity } from './help'
import { MoreListTileUI } from './MoreListTileUI'
import { ParentalControlActivity } from './ParentalControlActivity'
import { SubscriptionManagementActivity } from './SubscriptionManagementActivity'

const moreList = [
  { title: 'Account', route: () => <AccountActivity /> },
  { title: 'Download preferences', route: () => <DownloadPreferenceActivity /> },
  { title: 'Continue Watching', route: () => <ContinueWatchingActivity /> },
  { title: 'Subscription Management', route: () => <SubscriptionManagementActivity /> },
  { title: 'Parental Control', route: () => <ParentalControlActivity /> },
  { title: 'Legal', route: () => <LegalActivity /> },
  { title: 'Help', route: () => <HelpActivity /> },
]

export function MoreActivity() {
  const navigation = useNavigation()
  return (
    <Screen appBar={<PageBar onBack={() => navigation.replace(() => <MainActivity />)} />}>
      <div class="scroll-y size-full pb-20">
        {moreList.map(({ title, route }) => (
          <MoreListTileUI key={title} title={title} onTap={() => navigation.push(route)} />
        ))}
        <MoreListTileUI
          title="Log out"
          onTap={() =>
            showDialog(navigation, () => <LogOutDialog />, {
              label: 'LOG OUT',
              class: 'w-320 rounded-20 bg-surface p-24 elevation-24',
            })
          }
        />
      </div>
    </Screen>
  )
}

/** Asks whether to log out. Both buttons only close the dialog. */
function LogOutDialog() {
  const navigation = useNavigation()
  return (
    <div class="flex flex-col gap-20 text-center">
      <h2 class="title-large">LOG OUT</h2>
      <p class="text-16">Are you sure want to log out?</p>
      <div class="flex gap-12">
        {['Yes', 'No'].map((answer) => (
          <button
            key={answer}
            type="button"
            class="ink h-44 flex-1 rounded-full bg-[#cbcbcb]/20 text-center text-16"
            onClick={() => navigation.pop()}
          >
            {answer}
          </button>
        ))}
      </div>
    </div>
  )
}
