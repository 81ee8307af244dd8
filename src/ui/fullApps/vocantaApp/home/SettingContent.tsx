import type { ComponentChild } from 'preact'
import SnowflakeIcon from '~icons/ic/baseline-ac-unit'
import MoonIcon from '~icons/ic/baseline-dark-mode'
import GlobeIcon from '~icons/ic/baseline-language'
import PasswordIcon from '~icons/ic/baseline-password'
import BankIcon from '~icons/ic/outline-account-balance'
import AccountIcon from '~icons/ic/outline-account-circle'
import BinIcon from '~icons/ic/outline-delete'
import HelpIcon from '~icons/ic/outline-help'
import BellIcon from '~icons/ic/outline-notifications-active'
import PrivacyIcon from '~icons/ic/outline-privacy-tip'
import SupportIcon from '~icons/ic/round-support-agent'

interface Setting {
  icon: ComponentChild
  title: string
  /** Whether the entry is red, because its action can't be undone. */
  isDestructive?: boolean
}

const applications: readonly Setting[] = [
  { icon: <AccountIcon />, title: 'Profile Visibilty' }, // sic
  { icon: <BellIcon />, title: 'Notification' },
  { icon: <PasswordIcon />, title: 'Change Password' },
  { icon: <GlobeIcon />, title: 'Language' },
  { icon: <MoonIcon />, title: 'Theme' },
  { icon: <BinIcon />, title: 'Delete Account', isDestructive: true },
]
const about: readonly Setting[] = [
  { icon: <PrivacyIcon />, title: 'Privacy' },
  { icon: <SnowflakeIcon />, title: 'Term and conditions' }, // sic
  { icon: <HelpIcon />, title: 'Help Center' },
  { icon: <SupportIcon />, title: 'Support' },
  { icon: <BankIcon />, title: 'About' },
]

export function SettingContent() {
  return (
    <main class="scroll-y size-full px-column-20 pt-[calc(var(--top-inset)+10px)]">
      <h1 class="mb-20 text-center text-18 font-bold">Setting</h1>
      <Settings title="Applications" list={applications} />
      <Settings title="About" list={about} />
    </main>
  )
}

const Settings = ({ title, list }: { title: string; list: readonly Setting[] }) => (
  <section class="mb-10">
    <h2 class="mb-20 text-16 font-bold text-secondary/60">{title}</h2>
    <ul>
      {list.map(({ icon, title, isDestructive }) => (
        <li
          key={title}
          class={`mb-20 flex items-center gap-15 text-14 font-bold ${isDestructive ? 'text-error' : ''}`}
        >
          <span class={`text-30 ${isDestructive ? '' : 'text-secondary/60'}`}>{icon}</span>
          {title}
        </li>
      ))}
    </ul>
  </section>
)
