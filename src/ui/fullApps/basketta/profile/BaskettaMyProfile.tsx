import type { ComponentType } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import ForwardIcon from '~icons/ic/baseline-keyboard-arrow-right'
import LogoutIcon from '~icons/ic/baseline-logout'
import GiftIcon from '~icons/ic/outline-card-giftcard'
import CardIcon from '~icons/ic/outline-credit-card'
import PinIcon from '~icons/ic/outline-location-on'
import LockIcon from '~icons/ic/outline-lock'
import PersonIcon from '~icons/ic/outline-person'
import SettingsIcon from '~icons/ic/outline-settings'
import { BaskettaMyOrder } from '../orders/BaskettaMyOrder'
import { Picture } from '../shared/pictures'

export function BaskettaMyProfile() {
  const navigation = useNavigation()
  return (
    <div class="scroll-y size-full px-column-20 py-20">
      <Header />
      <hr class="my-8 border-black/12" />
      <MenuRow title="My Orders" icon={GiftIcon} onTap={() => navigation.push(() => <BaskettaMyOrder />)} />
      <MenuRow title="Profile Edit" icon={PersonIcon} />
      <MenuRow title="Manage Address" icon={PinIcon} />
      <MenuRow title="Setting" icon={SettingsIcon} />
      <MenuRow title="Change Password" icon={LockIcon} />
      <MenuRow title="Coupons" icon={CardIcon} />
      <MenuRow title="Logout" icon={LogoutIcon} />
    </div>
  )
}

const Header = () => (
  <header class="py-10">
    <Picture name="customer" class="mb-17 size-64 rounded-full border border-surface" />
    <div class="ps-10 text-heading">
      <h2 class="title-medium">Hi,Maren</h2>
      <p class="title-small">maren@example.com</p>
    </div>
  </header>
)

interface MenuRowProps {
  title: string
  icon: ComponentType
  onTap?: () => void
}

const MenuRow = ({ title, icon: Icon, onTap }: MenuRowProps) => (
  <button
    type="button"
    class="ink mt-10 flex h-54 w-full items-center gap-16 rounded-5 border border-line px-14 text-15 [--ink:var(--primary)]"
    onClick={onTap}
  >
    <span class="rounded-5 bg-primary/20 p-4 text-24 text-primary">
      <Icon />
    </span>
    <span class="grow">{title}</span>
    <ForwardIcon class="text-24 text-primary rtl:-scale-x-100" />
  </button>
)
