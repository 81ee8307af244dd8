import type { ComponentChild, ComponentType } from 'preact'
import { BackButton } from '@/toolkit/controls/BackButton'
import { platform } from '@/toolkit/device/platform'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import AddCartIcon from '~icons/ic/baseline-add-shopping-cart'
import HomeIcon from '~icons/ic/baseline-home'
import LoginIcon from '~icons/ic/baseline-login'
import AccountBoxIcon from '~icons/ic/round-account-box'
import { PlumoraCart } from '../cart/PlumoraCart'
import { PlumoraLogin } from '../entry/PlumoraLogin'
import { PlumoraSignUp } from '../entry/PlumoraSignUp'
import { lastOrder } from '../orders/orders'
import { PlumoraOrderDetails } from '../orders/PlumoraOrderDetails'
import { PlumoraTrackOrder } from '../orders/PlumoraTrackOrder'
import { PlumoraFavorite } from '../profile/PlumoraFavorite'
import { PlumoraNotification } from '../profile/PlumoraNotification'
import { PlumoraProfile } from '../profile/PlumoraProfile'
import { Picture } from '../shared/pictures'
import { PlumoraHome } from './PlumoraHome'

/**
 * The drawer's content: a menu that leads to every part of the shop. All rows close the drawer. Some then replace the
 * current page, the others open a page on top of it.
 */
export function PlumoraDrawer({ pageNavigation }: { pageNavigation: Navigation }) {
  const drawer = useNavigation()
  const push = (page: () => ComponentChild) => () => {
    drawer.pop()
    pageNavigation.push(page)
  }
  const replace = (page: () => ComponentChild) => () => {
    drawer.pop()
    pageNavigation.replace(page)
  }
  return (
    <>
      <PlumoraDrawerHeader />
      <Row label="Home" icon={HomeIcon} onTap={replace(() => <PlumoraHome />)} />
      <Row label="Cart" icon={AddCartIcon} onTap={push(() => <PlumoraCart />)} />
      <Row
        label="Track Order"
        svgPath="pro_trackorder"
        onTap={push(() => <PlumoraTrackOrder withAppBar />)}
      />
      <Row label="Profile" svgPath="profile" onTap={push(() => <PlumoraProfile />)} />
      <Row
        label="Order Details"
        svgPath="pro_od"
        onTap={push(() => <PlumoraOrderDetails order={lastOrder} />)}
      />
      <Row
        label="Notification"
        svgPath="pro_notification"
        onTap={replace(() => <PlumoraNotification withAppBar />)}
      />
      <Row label="Favorite" svgPath="pro_favourite" onTap={replace(() => <PlumoraFavorite withAppBar />)} />
      <Row label="Login" icon={LoginIcon} onTap={push(() => <PlumoraLogin />)} />
      <Row label="SingUp" icon={AccountBoxIcon} onTap={replace(() => <PlumoraSignUp />)} /> {/* sic */}
    </>
  )
}

const PlumoraDrawerHeader = () => (
  <div class="ink brand-gradient edge-to-edge safe-sides ps-25 pt-[calc(100dvh/15+var(--top-inset))] pb-20 text-14 text-white">
    {platform() === 'ios' && <BackButton class="-ms-12" />}
    <Picture name="profile" class="size-80 rounded-full" />
    <p class="mt-10 font-open-sans text-20 font-bold">Hi, Corwin</p>
    <p class="font-open-sans">Fairhaven, Oregon, 97124</p>
  </div>
)

interface RowProps {
  label: string
  icon?: ComponentType<{ class?: string }>
  /** Name of one of the shop's own SVG icons, used instead of `icon`. */
  svgPath?: string
  onTap: () => void
}

const Row = ({ label, icon: Icon, svgPath, onTap }: RowProps) => (
  <button
    type="button"
    class="ink flex h-56 w-full items-center gap-15 ps-25 text-16 text-black"
    onClick={onTap}
  >
    <span class="flex w-28 justify-center text-24 text-primary">
      {Icon ? <Icon /> : <TintedIcon src={`assets/images/fullApps/plumora/${svgPath}.svg`} class="size-28" />}
    </span>
    {label}
  </button>
)
