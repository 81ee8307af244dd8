import type { ComponentType } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import LogoutIcon from '~icons/ic/baseline-logout'
import NotificationsIcon from '~icons/ic/baseline-notifications-none'
import WalletIcon from '~icons/ic/outline-account-balance-wallet'
import NotificationSettingsIcon from '~icons/ic/outline-notification-important'
import PersonIcon from '~icons/ic/outline-person'
import ShieldIcon from '~icons/ic/outline-shield'
import { Avatar } from '../shared/Avatar'

const pages = [
  { label: 'Edit Profile', icon: PersonIcon, page: '/profileEditScreen' },
  { label: 'Payment', icon: WalletIcon, page: '/profilePaymentScreen' },
  {
    label: 'Notification Settings',
    icon: NotificationSettingsIcon,
    page: '/profileNotificationSettingsScreen',
  },
  { label: 'Notifications', icon: NotificationsIcon, page: '/profileNotificationsListScreen' },
  { label: 'Security', icon: ShieldIcon, page: '/profileSecurityScreen' },
]

export function NavigationProfileScreen() {
  const navigation = useNavigation()
  return (
    <div class="mx-auto flex max-w-520 flex-col gap-25 p-20">
      <Avatar />
      {pages.map(({ page, ...item }) => (
        <ProfileMenuItem key={page} {...item} onTap={() => navigation.push(page)} />
      ))}
      <ProfileMenuItem
        label="Logout"
        icon={LogoutIcon}
        class="text-error"
        onTap={() => navigation.replace('/signInScreen')}
      />
    </div>
  )
}

interface ProfileMenuItemProps {
  label: string
  icon: ComponentType<{ class?: string }>
  onTap: () => void
  class?: string
}

const ProfileMenuItem = ({ label, icon: Icon, onTap, class: className = '' }: ProfileMenuItemProps) => (
  <button
    type="button"
    class={`ink flex items-center gap-25 rounded-15 bg-white p-15 text-20/26 ${className}`}
    onClick={onTap}
  >
    <Icon class="shrink-0 text-25" />
    {label}
  </button>
)
