import { useNavigation } from '@/toolkit/pages/navigation'
import { usePortraitLock } from '@/toolkit/pages/portraitLock'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { Icon } from '../shared/Icon'
import { Picture, pictureFiles } from '../shared/pictures'
import { SubscriptionActivity } from './SubscriptionActivity'

const rows = [
  { label: 'Daily Inspiration', icon: 'dr.Inspiration.svg' },
  { label: 'Account Info', icon: 'dr.account.Info.svg' },
  { label: 'Change Password', icon: 'dr.changepassword.svg' },
  { label: 'Downloads', icon: 'dr.downloads.svg' },
  { label: 'Reminders', icon: 'dr.reminders.svg' },
  { label: 'My Favorites', icon: 'dr.fav.svg' },
  { label: 'Share with friends', icon: 'dr.share.svg' },
  { label: 'Change Language', icon: 'dr.language.svg' },
  { label: 'Help & Support', icon: 'dr.help.svg' },
  { label: 'About us', icon: 'dr.aboutus.svg' },
  { label: 'Logout', icon: 'dr.logout.svg' },
]

export function ProfileActivity() {
  useStatusBar('light', '--slate')
  usePortraitLock()
  const navigation = useNavigation()
  return (
    <main class="scroll-y relative edge-to-edge h-full pb-[max(calc(100dvh/9),var(--bar-height))]">
      <Header />
      <div class="safe-sides relative pt-[calc(max(100dvh,600px)/2.3)]">
        <hr class="mx-[calc(100dvh/18)] mb-15 h-2 border-0 bg-line" />
        <button
          type="button"
          data-preload={pictureFiles('premium')}
          class="ink flex h-[calc(100dvh/14)] min-h-44 w-full items-center gap-18 rounded-11 button-shadow-color px-column-[calc(100vw/9)] text-19 text-white"
          onClick={() => navigation.push(() => <SubscriptionActivity />)}
        >
          <Icon name="dr.premium.png" class="mx-1 size-20" />
          Be Premium
        </button>
        <ul class="pt-10">
          {rows.map(({ label, icon }) => (
            <li key={label}>
              <button
                type="button"
                class="ink flex h-48 w-full items-center gap-18 px-column-[calc(100vw/9)] text-19 text-quiet"
              >
                <Icon name={icon} class="size-22" />
                {label}
              </button>
            </li>
          ))}
        </ul>
      </div>
    </main>
  )
}

const Header = () => (
  <header class="absolute inset-x-0 top-0 text-center text-white">
    <Picture name="profile" class="h-[calc(max(100dvh,600px)/2.8)] w-full" />
    <div class="absolute inset-x-0 top-[calc(max(100dvh,600px)/8.9)]">
      <h1 class="font-heading text-30/36 font-bold">Corwin_da</h1>
      <p class="pt-6 text-16/20">corwin.dale@example.com</p>
      <p class="text-16/20">+1 555 0142 210</p>
    </div>
    <Picture
      name="corwin"
      class="absolute! inset-x-0 top-[calc(max(100dvh,600px)/3.9)] mx-auto size-104 rounded-80 border-5 border-white"
    />
  </header>
)
