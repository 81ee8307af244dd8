import type { ComponentChild } from 'preact'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import LoginIcon from '~icons/ic/baseline-login'
import NotificationsIcon from '~icons/ic/baseline-notifications'
import PersonIcon from '~icons/ic/outline-person'
import OffIcon from '~icons/ic/outline-toggle-off'
import OnIcon from '~icons/ic/outline-toggle-on'
import { type TextKey, text } from '../language/texts'
import { appTheme, useIsDark } from '../session'
import { Icon } from '../shared/Icon'
import { Login } from '../signIn/Login'
import { ManagePref } from '../signIn/ManagePref'
import { LanguageDialog } from './LanguageDialog'
import { PrivacyPolicy, type TextPage } from './PrivacyPolicy'

/** Replaces the home page with the login page. The user's settings are kept. */
const logOut = (navigation: Navigation) => navigation.replace(() => <Login />)
const languageDialog = (navigation: Navigation) =>
  showDialog(navigation, () => <LanguageDialog />, {
    class: 'flex w-320 flex-col overflow-hidden rounded-5 bg-background elevation-24',
    label: text('choose_lan_lbl'),
  })
const open = (title: TextPage) => (navigation: Navigation) =>
  navigation.push(() => <PrivacyPolicy title={title} />)

interface Item {
  title: TextKey
  /** File name of the icon. Defaults to a bell. */
  icon?: string
  /** Shown at the end of the row. */
  trailing?: ComponentChild
  /** Left out for items that do nothing but show a ripple when tapped. */
  onTap?: (navigation: Navigation) => void
}

export function Setting() {
  const navigation = useNavigation()
  const isDark = useIsDark().value
  const items: readonly Item[] = [
    {
      title: 'darkmode_lbl',
      icon: 'darkmode_icon.svg',
      trailing: isDark ? <OnIcon /> : <OffIcon />,
      onTap() {
        appTheme.value = isDark ? 'light' : 'Dark'
      },
    },
    { title: 'notification_lbl', trailing: <OnIcon class="text-primary" /> },
    { title: 'change_lang', icon: 'language_icon.svg', onTap: languageDialog },
    {
      title: 'manage_prefrences',
      icon: 'preferences_icon.svg',
      onTap: () => navigation.push(() => <ManagePref from="settings" />),
    },
    { title: 'contact_us', icon: 'contactus_icon.svg', onTap: open('contact_us') },
    { title: 'about_us', icon: 'about_us.svg', onTap: open('about_us') },
    { title: 'term_cond', icon: 'termscond_icon.svg', onTap: open('term_cond') },
    { title: 'rate_us', icon: 'rateus_icon.svg' },
    { title: 'privacy_policy', icon: 'privacypolicy_icon.svg', onTap: open('privacy_policy') },
    { title: 'share_app', icon: 'share_app.svg' },
    { title: 'logout_lbl', icon: 'logout_icon.svg', onTap: logOut },
  ]
  return (
    <div class="edge-to-edge scroll-y h-full pb-(--bar) sideways:flex sideways:pb-0">
      <Header />
      <ul class="mx-auto mt-10 max-w-600 overflow-hidden rounded-15 bg-surface text-soft sideways:me-(--end-inset) sideways:mb-(--bar) sideways:h-max sideways:grow">
        {items.map(({ title, icon, trailing, onTap }) => (
          <li key={title}>
            <button
              type="button"
              class="ink title-medium flex min-h-48 w-full items-center gap-20 px-20 text-start"
              onClick={() => onTap?.(navigation)}
            >
              {icon ? <Icon name={icon} /> : <NotificationsIcon class="text-20" />}
              <span class="grow text-17/24">{text(title)}</span>
              <span class="flex text-25">{trailing}</span>
            </button>
          </li>
        ))}
      </ul>
    </div>
  )
}

function Header() {
  const navigation = useNavigation()
  return (
    <header class="relative h-[calc(340px+var(--top-inset))] rounded-t-20 rounded-b-25 bg-primary pt-[calc(22px+var(--top-inset))] dark:bg-[#5c5c5c] sideways:sticky sideways:top-0 sideways:h-[calc(100dvh-var(--bar))] sideways:w-2/5 sideways:shrink-0">
      <PersonIcon class="mx-auto text-160 text-white sideways:text-100" />
      <button
        type="button"
        aria-label="Log in"
        class="dims absolute end-15 top-[calc(15px+var(--top-inset))] flex size-35 items-center justify-center rounded-full bg-white text-22 text-[#3d3d3d]"
        onClick={() => logOut(navigation)}
      >
        <LoginIcon />
      </button>
      <div class="absolute inset-x-0 bottom-0 flex h-136 flex-col items-center justify-center gap-6 rounded-20 bg-white/94 text-[#5c5c5c] backdrop-blur-[20px]">
        <p class="text-19/26 font-semibold">Harbex</p>
        <p>+91 0123456789</p>
        <p>harbex@modern-news.example</p>
      </div>
    </header>
  )
}
