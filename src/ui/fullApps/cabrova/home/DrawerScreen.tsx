import type { ReadonlySignal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import EditIcon from '~icons/ic/baseline-edit'
import { CabrovaMyAddress } from '../addresses/CabrovaMyAddress'
import { CabrovaLoginScreen } from '../entry/CabrovaLoginScreen'
import { CabrovaPaymentMethod } from '../payment/CabrovaPaymentMethod'
import { CabrovaEditProfileShow } from '../profile/CabrovaEditProfileShow'
import { CabrovaBookLater } from '../ride/CabrovaBookLater'
import { CabrovaMyTrips } from '../trips/CabrovaMyTrips'
import { HomePage } from './HomePage'
import { ProfilePhoto } from './ProfilePhoto'

interface Entry {
  icon: string
  title: string
  /** The page that opens in place of the home page when the entry is tapped. */
  page: () => ComponentChild
}

const menu: readonly Entry[] = [
  { icon: 'me.home.svg', title: 'Home', page: () => <HomePage /> },
  { icon: 'me.my_trip.svg', title: 'My Trip', page: () => <CabrovaMyTrips /> },
  { icon: 'me.address.svg', title: 'Address', page: () => <CabrovaMyAddress /> },
  { icon: 'me.payment.svg', title: 'Payment', page: () => <CabrovaPaymentMethod /> },
  { icon: 'me.book_later.svg', title: 'Book Later', page: () => <CabrovaBookLater /> },
]

export function DrawerScreen({ isOpen }: { isOpen: ReadonlySignal<boolean> }) {
  const navigation = useNavigation()
  return (
    <nav
      aria-label="Menu"
      inert={!isOpen.value}
      class="scroll-y safe-sides absolute inset-0 flex flex-col justify-between gap-20 sideways:gap-5 ps-[5vw] pt-[max(6dvh,var(--top-inset))] pb-[calc(40px+var(--bottom-inset))] sideways:pt-12 sideways:pb-8 text-on-primary"
    >
      <div class="flex items-center gap-10 ps-[2vw]">
        <EditablePhoto />
        <span class="text-20">Rowan</span>
      </div>
      <ul>
        {menu.map(({ icon, title, page }) => (
          <li key={title}>
            <MenuRow icon={icon} title={title} onTap={() => navigation.replace(page)} />
          </li>
        ))}
      </ul>
      <MenuRow
        icon="me.logout.svg"
        title="Logout"
        onTap={() => navigation.replace(() => <CabrovaLoginScreen />)}
      />
    </nav>
  )
}

function EditablePhoto() {
  const navigation = useNavigation()
  return (
    <div class="relative">
      <ProfilePhoto class="size-70 sideways:size-48" />
      <button
        type="button"
        aria-label="Edit profile"
        class="absolute -end-11 -bottom-11 flex size-48 items-center justify-center"
        onClick={() => navigation.push(() => <CabrovaEditProfileShow />)}
      >
        <span class="ink flex size-26 items-center justify-center rounded-full border-2 border-primary bg-on-primary text-14 text-white">
          <EditIcon />
        </span>
      </button>
    </div>
  )
}

const MenuRow = ({ icon, title, onTap }: { icon: string; title: string; onTap: () => void }) => (
  <button
    type="button"
    class="ink flex h-48 sideways:h-44 w-200 items-center gap-10 rounded-10 px-12 text-20"
    onClick={onTap}
  >
    <img src={`assets/images/fullApps/cabrova/${icon}`} alt="" class="size-24" />
    {title}
  </button>
)
