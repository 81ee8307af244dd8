import type { ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import ArrowIcon from '~icons/ic/baseline-keyboard-arrow-right'
import ClockIcon from '~icons/ic/twotone-access-time-filled'
import ReviewIcon from '~icons/ic/twotone-rate-review'
import { Picture } from '../shared/pictures'
import { SvgImg } from '../shared/SvgImg'
import { WaveScreen } from '../shared/WaveScreen'
import { ChangePassword } from './ChangePassword'
import { FeedbackPage } from './FeedbackPage'

export function ProfilePage() {
  const navigation = useNavigation()
  return (
    <WaveScreen
      title="Profile"
      class="px-column-15 pb-20 text-center sideways:flex sideways:gap-30 sideways:px-30"
    >
      <div class="sideways:w-2/5">
        <Customer />
        <Counters />
      </div>
      <div class="flex flex-col gap-15 pt-25 sideways:grow sideways:pt-10">
        <MenuRow icon={<SvgImg name="discount02" />}>Free/Discount Services & Other Offers</MenuRow>
        <MenuRow icon={<ClockIcon />}>No Recent Appointments</MenuRow>
        <MenuRow icon={<SvgImg name="refere" />}>Refer & Get Rewards</MenuRow>
        <MenuRow icon={<SvgImg name="changepass" />} onTap={() => navigation.push(() => <ChangePassword />)}>
          Change Password
        </MenuRow>
        <MenuRow icon={<ReviewIcon />} onTap={() => navigation.push(() => <FeedbackPage />)}>
          Feedback
        </MenuRow>
      </div>
    </WaveScreen>
  )
}

const Customer = () => (
  <section class="flex flex-col items-center text-primary">
    <div class="mt-10 size-130 rounded-full sideways:size-80 sideways:p-5 bg-linear-to-br from-(--dark-shadow) to-(--light-shadow) p-8 shadow-[0_0_8px_5px_rgb(from_var(--dark-shadow)_r_g_b/0.5)]">
      <Picture name="user_1" class="size-full rounded-full" />
    </div>
    <p class="pt-15 body-small text-secondary">NOT A MEMBER</p>
    <h2 class="pt-10 title-medium font-bold">Robin Ashgrove</h2>
    <p class="pt-5 title-medium">+1 555 0142 387</p>
  </section>
)

const Counters = () => (
  <div class="flex gap-15 pt-15 body-small text-primary">
    <Counter>Visits (In 6 Months)</Counter>
    <Counter>
      Runway Rewards
      <SvgImg name="help" class="size-18" />
    </Counter>
  </div>
)

const Counter = ({ children }: { children: ComponentChildren }) => (
  <div class="flex flex-1 flex-col items-center gap-15 rounded-10 p-8 outer-decoration">
    <p class="flex h-24 items-center gap-8">{children}</p>
    <p class="title-large font-bold">0</p>
  </div>
)

interface MenuRowProps {
  icon: ComponentChildren
  children: ComponentChildren
  onTap?: () => void
}

const MenuRow = ({ icon, children, onTap }: MenuRowProps) => (
  <button
    type="button"
    class="sinks flex min-h-56 items-center gap-15 rounded-10 px-15 py-8 text-start text-primary outer-decoration"
    onClick={onTap}
  >
    <span class="text-24">{icon}</span>
    <span class="min-w-0 grow">{children}</span>
    <ArrowIcon class="text-24 rtl:-scale-x-100" />
  </button>
)
