import { useSignal } from '@preact/signals'
import type { ComponentChildren, ComponentType } from 'preact'
import { Switch } from '@/toolkit/controls/choices'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import ForwardIcon from '~icons/ic/baseline-arrow-forward'
import HelpIcon from '~icons/ic/baseline-help-outline'
import LogoutIcon from '~icons/ic/baseline-logout'
import NotificationsIcon from '~icons/ic/baseline-notifications-none'
import PersonIcon from '~icons/ic/outline-person'
import EyeIcon from '~icons/ic/outline-remove-red-eye'
import SecurityIcon from '~icons/ic/outline-shield'
import { CustomRoundedButton } from '../shared/CustomRoundedButton'
import { SlideIn, useEntrance } from '../shared/entrance'
import { getImagePath } from '../shared/getImagePath'
import { LogoRow } from '../shared/LogoRow'
import { email, fullName } from '../shared/user'

/** The last tab of the home page. Not to be confused with `ProfileScreen`, the form after the sign-up questions. */
export function Profilescreen() {
  const navigation = useNavigation()
  const rising = { entrance: useEntrance(800), y: 1 }
  return (
    <main class="scroll-y size-full px-[5vw] pt-[max(3dvh,calc(10px+var(--top-inset)))]">
      <SlideIn {...rising}>
        <LogoRow title="Profile" logoClass="size-50" titleClass="text-19" />
      </SlideIn>
      <SlideIn {...rising} class="mx-auto mt-[2dvh] flex max-w-(--form) flex-col items-center">
        <img
          src={getImagePath('profileimages.jpg')}
          alt=""
          class="size-120 rounded-full bg-primary object-cover"
        />
        <p class="mt-[1dvh] text-20/26 font-bold">{fullName}</p>
        <p class="mt-[0.5dvh] mb-[2.5dvh] text-15">{email}</p>
        <PremiumBanner onTap={() => navigation.push('primescreen')} />
      </SlideIn>
      <SlideIn {...rising} class="mx-auto mt-[2dvh] max-w-(--form) border-t border-black/12 py-8">
        <SettingRow icon={PersonIcon} label="Edit Profile" onTap={() => navigation.push('editprofile')} />
        <SettingRow
          icon={NotificationsIcon}
          label="Notification"
          onTap={() => navigation.push('notification')}
        />
        <SettingRow icon={SecurityIcon} label="Security" />
        <SettingRow icon={HelpIcon} label="Help" />
        <SettingRow icon={EyeIcon} label="Dark Theme">
          <DarkThemeSwitch />
        </SettingRow>
        <SettingRow
          icon={LogoutIcon}
          label="Log Out"
          class="text-[#f44336]"
          onTap={() => showLogoutSheet(navigation)}
        />
      </SlideIn>
    </main>
  )
}

const PremiumBanner = ({ onTap }: { onTap: () => void }) => (
  <button
    type="button"
    class="ink flex h-[max(13dvh,96px)] w-full flex-col justify-center gap-[1dvh] rounded-25 bg-linear-to-r from-primary/90 to-primary px-18 text-white [--ink-opacity:0.25]"
    onClick={onTap}
  >
    <span class="flex w-full items-center">
      <span class="me-[5vw] flex h-[max(4dvh,28px)] w-60 items-center justify-center rounded-20 bg-[#ffab40] text-black">
        PRO
      </span>
      Upgrade to Premium
      <span class="ms-auto rounded-full bg-white p-5 text-12 text-black">
        <ForwardIcon />
      </span>
    </span>
    <span class="text-12">Enjoy Workout Access WIthout ads restriction</span> {/* sic */}
  </button>
)

interface SettingRowProps {
  icon: ComponentType<{ class?: string }>
  label: string
  onTap?: () => void
  class?: string
  children?: ComponentChildren
}

/** A row of the settings. It is rendered as a button only if `onTap` is given. */
function SettingRow({ icon: Icon, label, onTap, class: className = '', children }: SettingRowProps) {
  const row = (
    <>
      <Icon class="text-24" />
      <span class="grow font-medium">{label}</span>
      {children}
    </>
  )
  const rowClass = `flex h-46 w-full items-center gap-[8vw] rounded-10 px-10 ${className}`
  if (!onTap) return <div class={rowClass}>{row}</div>
  return (
    <button type="button" class={`ink ${rowClass}`} onClick={onTap}>
      {row}
    </button>
  )
}

/** A switch without effect: the app has no dark theme. */
function DarkThemeSwitch() {
  const isOn = useSignal(false)
  return <Switch ios on={isOn} label="Dark Theme" />
}

const showLogoutSheet = (navigation: Navigation) =>
  showSheet(navigation, () => <LogoutSheet />, {
    label: 'Logout',
    class: 'rounded-t-50 bg-white',
    tall: true,
  })

function LogoutSheet() {
  const navigation = useNavigation()
  const button = { class: 'h-[7dvh] w-[84vw] max-w-(--form)', boxClass: 'rounded-40 text-20' }
  return (
    <div class="flex flex-col items-center gap-[2dvh] px-18 pt-[3dvh] pb-[calc(2dvh+var(--bottom-inset))]">
      <h2 class="w-full border-b border-black/12 pb-8 text-center text-18/24 font-bold text-[#f44336]">
        Logout
      </h2>
      <p class="py-[1dvh] text-[min(18px,4.6vw)] whitespace-pre">
        {'Are you sure you  want to log out?' /* sic */}
      </p>
      {/* The sign-in page replaces only this sheet. The home page stays open, so the user can go back to it. */}
      <CustomRoundedButton title="Yes, Logout" onTap={() => navigation.replace('signInscreen')} {...button} />
      <CustomRoundedButton title="Cancle" onTap={() => navigation.pop()} {...button} /> {/* sic */}
    </div>
  )
}
