import type { ComponentChild } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { platform } from '@/toolkit/device/platform'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { PhoneNumberScreen } from '../airtime/PhoneNumberScreen'
import { BankingActivity } from '../banking/BankingActivity'
import { WithdrawActivity } from '../banking/WithdrawActivity'
import { TermsConditionActivity } from '../entry/TermsConditionActivity'
import { HallOfFameUserList } from '../fame/HallOfFameUserList'
import { GiftItemPageActivity } from '../gifts/GiftItemPageActivity'
import { HistoryActivity } from '../history/HistoryActivity'
import { KYCInfoDialog } from '../kyc/KYCInfoDialog'
import { NotificationActivity } from '../notifications/NotificationActivity'
import { ProfileActivity } from '../profile/ProfileActivity'
import { SetTransactionPinActivity } from '../profile/SetTransactionPinActivity'
import { UsernameForPayment } from '../publicPayment/UsernameForPayment'
import { ReferalListActivity } from '../referrals/ReferalListActivity'
import { ReferpageActivity } from '../referrals/ReferpageActivity'
import { account } from '../shared/account'
import { ImageWidget } from '../shared/ImageWidget'
import { showNewDialog } from '../shared/newDialog'
import { pictureFiles } from '../shared/pictures'
import { SupportTicketListActivity } from '../support/SupportTicketListActivity'
import { RateCalculatorActivity } from '../trading/RateCalculatorActivity'
import { SellActivity } from '../trading/SellActivity'
import { showLogoutDialog, showRateUsDialog } from './dialogs'

interface Tile {
  icon: string
  label: string
  /** The page that the tile opens. A tile without a page has `openDialog`. */
  page?: () => ComponentChild
  openDialog?: (navigation: Navigation) => void
  /** The first picture on the page, which is preloaded on `pointerdown`. */
  preload?: string
}

const tiles: readonly Tile[] = [
  { icon: 'drhome', label: 'Profile', page: () => <ProfileActivity />, preload: pictureFiles('backdrop') },
  { icon: 'sellbuycoins', label: 'Sell / Buy Coins', page: () => <SellActivity /> },
  { icon: 'withdraw', label: 'Withdraw', page: () => <WithdrawActivity /> },
  { icon: 'drhistory', label: 'History', page: () => <HistoryActivity /> },
  { icon: 'banking', label: 'Banking', page: () => <BankingActivity /> },
  {
    icon: 'kycapplication',
    label: 'KYC Application',
    openDialog: (navigation) =>
      showNewDialog(navigation, () => <KYCInfoDialog />, { label: 'KYC Verification', wide: true }),
  },
  { icon: 'pin', label: 'Transaction Pin', page: () => <SetTransactionPinActivity /> },
  { icon: 'halloffame', label: 'Hall Of Fame', page: () => <HallOfFameUserList /> },
  { icon: 'airtime', label: 'Recharge Mode', page: () => <PhoneNumberScreen /> },
  {
    icon: 'freegift',
    label: 'Free Gift',
    page: () => <GiftItemPageActivity />,
    preload: pictureFiles('keyboard'),
  },
  { icon: 'publicpay', label: 'Public Payment', page: () => <UsernameForPayment /> },
  { icon: 'calculator', label: 'Rate Calculator', page: () => <RateCalculatorActivity /> },
  { icon: 'invitefriend', label: 'Invite Friend', page: () => <ReferpageActivity /> },
  { icon: 'referral', label: 'Referral', page: () => <ReferalListActivity /> },
  { icon: 'notification', label: 'Notification', page: () => <NotificationActivity /> },
  { icon: 'ticket', label: 'Support Ticket', page: () => <SupportTicketListActivity /> },
  {
    icon: 'termscondition',
    label: 'Terms And Condition',
    page: () => <TermsConditionActivity title="Terms And Condition" />,
  },
  {
    icon: 'privacypolicy',
    label: 'Privacy Policy',
    page: () => <TermsConditionActivity title="Privacy Policy" />,
  },
  { icon: 'drrateus', label: 'Rate Us', openDialog: showRateUsDialog },
  { icon: 'logout', label: 'Logout', openDialog: showLogoutDialog },
]

/** The menu with links to all parts of the wallet. `mainNavigation` opens them, because the drawer closes first. */
export function Drawer({ mainNavigation }: { mainNavigation: Navigation }) {
  const drawer = useNavigation()
  return (
    <div class="flex h-full flex-col">
      <DrawerHeader />
      <nav class="scroll-y min-h-0 grow pb-(--bottom-inset)">
        {tiles.map(({ icon, label, page, openDialog, preload }) => (
          <button
            key={label}
            type="button"
            data-preload={preload}
            class="ink flex h-[12.5vw] max-h-64 min-h-44 w-full items-stretch gap-20 ps-16 text-16 text-primary-container"
            onClick={() => {
              drawer.pop()
              if (page) mainNavigation.push(page)
              openDialog?.(mainNavigation)
            }}
          >
            <img
              src={`assets/images/fullApps/vaultiq/${icon}.svg`}
              alt=""
              class="my-auto size-[7.14vw] max-h-36 max-w-36"
            />
            <span class="me-40 flex grow items-center border-b border-primary-container/20">{label}</span>
          </button>
        ))}
      </nav>
    </div>
  )
}

const DrawerHeader = () => (
  <header class="edge-to-edge safe-sides plum-gradient mb-10 flex items-center gap-8 px-10 pt-[max(50px,calc(26px+var(--top-inset)))] pb-15 text-white sideways:pt-[calc(12px+var(--top-inset))] sideways:pb-10">
    {platform() === 'ios' && <BackButton />}
    <ImageWidget
      image={account.avatar}
      class="size-85 shrink-0 rounded-full border-2 border-primary-container p-2 sideways:size-60"
    />
    <div class="min-w-0 grow font-bold">
      <p class="text-16">{account.name}</p>
      <p class="truncate text-white/90">{account.email}</p>
    </div>
  </header>
)
