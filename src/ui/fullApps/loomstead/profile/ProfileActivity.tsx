import type { ComponentType } from 'preact'
import { Screen } from '@/toolkit/controls/Screen'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { ShippingAddressActivity } from '../cart/ShippingAddressActivity'
import { MyOrdersActivity } from '../orders/MyOrdersActivity'
import { PaymentsActivity } from '../payment/PaymentsActivity'
import { useEntrance } from '../shared/entrance'
import { PageBar } from '../shared/PageBar'
import { Picture, pictureFiles } from '../shared/pictures'

interface MenuRow {
  label: string
  icon: string
  page?: ComponentType
}

const rows: readonly MenuRow[] = [
  // sic: opens the user's orders, not the cart
  { label: 'My Cart', icon: 'pro_order.svg', page: MyOrdersActivity },
  { label: 'My Favourites', icon: 'pro_fav.svg' },
  { label: 'Shipping Address', icon: 'pro_shipadd.svg', page: ShippingAddressActivity },
  { label: 'My Saved Cards', icon: 'pro_card.svg', page: PaymentsActivity },
  { label: 'Gift Cards & Vouchers', icon: 'pro_gift.svg' },
  { label: 'Logout', icon: 'pro_logout.svg' },
]

export function ProfileActivity() {
  const { slide } = useEntrance(8)
  return (
    <Screen appBar={<PageBar title="Profile" />}>
      <div data-preload={pictureFiles('map')} class="edge-to-edge scroll-y flex h-full flex-col items-center">
        <SlideAnimation {...slide(1, 'fromTop')} class="pt-24">
          <Picture name="profile" alt="Corwin Hale" class="size-110 rounded-full border-6 border-white" />
        </SlideAnimation>
        <SlideAnimation {...slide(2, 'fromBottom')}>
          <h2 class="pt-14 text-22/28 font-bold text-heading">Corwin Hale</h2>
        </SlideAnimation>
        <SlideAnimation {...slide(3, 'fromBottom')}>
          <p class="pt-2 text-14/20 text-heading">corwin.hale@example.com</p>
        </SlideAnimation>
        <SlideAnimation {...slide(5, 'fromBottom')} class="w-full grow pt-24">
          <ul class="min-h-full rounded-t-30 bg-white px-column-20 pt-14 pb-(--bar-room) soft-shadow">
            {rows.map((row) => (
              <MenuItem key={row.label} row={row} />
            ))}
          </ul>
        </SlideAnimation>
      </div>
    </Screen>
  )
}

function MenuItem({ row: { label, icon, page: Page } }: { row: MenuRow }) {
  const navigation = useNavigation()
  return (
    <li class="border-b border-secondary/40 last:border-0">
      <button
        type="button"
        class="ink flex h-58 w-full items-center gap-16 rounded-8 px-6 text-16 text-[#303030]"
        onClick={() => Page && navigation.push(() => <Page />)}
      >
        <img src={`assets/images/fullApps/loomstead/${icon}`} alt="" class="size-26" />
        <span class="grow">{label}</span>
        <img src="assets/images/fullApps/loomstead/back.svg" alt="" class="size-18 rtl:-scale-x-100" />
      </button>
    </li>
  )
}
