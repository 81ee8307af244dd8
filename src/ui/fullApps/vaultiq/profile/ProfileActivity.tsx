import type { ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import MoneyIcon from '~icons/ic/baseline-money'
import NotificationsIcon from '~icons/ic/baseline-notifications'
import { account } from '../shared/account'
import { ImageWidget } from '../shared/ImageWidget'
import { showNewDialog } from '../shared/newDialog'
import { Picture } from '../shared/pictures'
import { StatusBarBackground } from '../shared/StatusBarBackground'
import { CURRENCYSYMBOL } from '../shared/texts'
import { BankAccountPage } from './BankAccountPage'
import { ChangePswDialog } from './ChangePswDialog'
import { NotificationSettings } from './NotificationSettings'
import { PersonalInfoPage } from './PersonalInfoPage'
import { PublicPaymentSetting } from './PublicPaymentSetting'

export function ProfileActivity() {
  useStatusBar('light', '--primary')
  const navigation = useNavigation()
  const openPage = (page: () => ComponentChildren) => () => navigation.push(page)
  const changePassword = () =>
    showNewDialog(navigation, () => <ChangePswDialog />, { label: 'Change Password', wide: true })
  return (
    <div class="scroll-y px-safe size-full bg-white pb-20 text-black">
      <StatusBarBackground />
      <div class="relative h-250 sideways:h-140">
        <Backdrop class="h-200 sideways:h-90" />
        <ImageWidget
          image={account.avatar}
          class="absolute inset-x-0 bottom-0 mx-auto size-110 rounded-full border-8 border-white bg-white"
        />
      </div>
      <h1 class="title-large text-center font-bold">{account.name}</h1>
      <p class="title-small text-center">{account.email}</p>
      <div class="grid grid-cols-2 divide-x divide-black/12 py-20">
        <Balance label="Wallet Balance" amount={account.walletbalance} />
        <Balance label="Banking Balance" amount={account.bankbalance} />
      </div>
      <hr class="mx-30 h-1 border-0 bg-black/12" />
      <h2 class="title-medium px-20 pt-15 pb-5 font-bold">General</h2>
      <Row icon={<OwnIcon name="pro_info" />} onTap={openPage(() => <PersonalInfoPage />)}>
        Personal Details
      </Row>
      <Row icon={<OwnIcon name="pro_pass" />} onTap={openPage(() => <BankAccountPage />)}>
        Bank Account
      </Row>
      <Row icon={<MoneyIcon />} onTap={openPage(() => <PublicPaymentSetting />)}>
        Public Payment
      </Row>
      <Row icon={<NotificationsIcon />} onTap={openPage(() => <NotificationSettings />)}>
        Notification
      </Row>
      <Row icon={<OwnIcon name="pro_account" />} onTap={changePassword}>
        Change Password
      </Row>
      <Row icon={<OwnIcon name="pro_logout" />} class="text-error">
        Logout
      </Row>
    </div>
  )
}

/** The wide picture at the top of a profile. The user's own picture overlaps its bottom edge. */
export function Backdrop({ class: className }: { class: string }) {
  return <Picture name="backdrop" class={`edge-to-edge ${className}`} />
}

const Balance = ({ label, amount }: { label: string; amount: string }) => (
  <p class="ps-30 text-12 text-black/60">
    {label.toUpperCase()}
    <span class="title-large block font-semibold text-black">
      {CURRENCYSYMBOL} {amount}
    </span>
  </p>
)

const OwnIcon = ({ name }: { name: string }) => (
  <img src={`assets/images/fullApps/vaultiq/${name}.svg`} alt="" class="size-[6.25vw] max-h-28 max-w-28" />
)

interface RowProps {
  icon: ComponentChildren
  onTap?: () => void
  class?: string
  children: string
}

const Row = ({ icon, onTap, class: className = '', children }: RowProps) => (
  <button
    type="button"
    class={`ink flex h-52 w-full items-center gap-20 ps-30 text-15 font-bold ${className}`}
    onClick={onTap}
  >
    <span class="flex w-28 justify-center text-26 text-grey/80">{icon}</span>
    {children}
  </button>
)
