import { useNavigation } from '@/toolkit/pages/navigation'
import DocumentIcon from '~icons/ic/baseline-document-scanner'
import LogoutIcon from '~icons/ic/baseline-logout'
import MailIcon from '~icons/ic/baseline-mail'
import NewspaperIcon from '~icons/ic/baseline-newspaper'
import InfoIcon from '~icons/ic/baseline-perm-device-information'
import SettingsIcon from '~icons/ic/baseline-settings'
import PremiumIcon from '~icons/ic/baseline-workspace-premium'
import CarouselIcon from '~icons/ic/round-view-carousel'
import NoteIcon from '~icons/ic/sharp-event-note'
import { Profile_Page } from '../profile/Profile_Page'
import { RoundPicture } from '../shared/RoundPicture'
import { UserTitle } from '../shared/UserTitle'
import { user } from '../shared/user'

const rows = [
  { icon: <InfoIcon />, text: 'Personal info' },
  { icon: <NoteIcon />, text: 'Application' },
  { icon: <MailIcon />, text: 'Proposals' },
  { icon: <DocumentIcon />, text: 'Resumes' },
  { icon: <CarouselIcon />, text: 'Protfolio' }, // sic
  { icon: <NewspaperIcon />, text: 'Cover Letters' },
  { icon: <SettingsIcon />, text: 'Setting' },
  { icon: <LogoutIcon class="text-[#ff5252]" />, text: 'Logout' },
]

/** The content of the navigation drawer. Only "View Profile" opens a page. */
export function NavigationDrawer() {
  return (
    <div class="pt-[calc(var(--top-inset)+15px)] pb-20">
      <Header />
      <ul class="text-14 font-bold text-secondary/70">
        {rows.map(({ icon, text }) => (
          <li key={text} class="flex h-54 items-center gap-8 px-16">
            <span class="text-24 text-on-secondary/60">{icon}</span>
            {text}
          </li>
        ))}
      </ul>
      <p class="mx-auto mt-20 flex h-50 w-[calc(var(--phone)*0.4)] items-center justify-center gap-5 rounded-10 bg-primary text-16 font-bold">
        <PremiumIcon class="text-24" />
        Go Premium
      </p>
    </div>
  )
}

function Header() {
  const navigation = useNavigation()
  return (
    <header class="mb-8 border-b border-secondary/10 pb-6 text-center">
      <RoundPicture name={user.picture} class="mx-auto size-70" />
      <h2 class="mt-10 mb-5 text-20 font-bold">{user.fullName}</h2>
      <UserTitle />
      <button
        type="button"
        class="ink -mt-8 rounded-12 px-12 py-14 text-10 font-bold text-primary"
        onClick={() => navigation.push(() => <Profile_Page />)}
      >
        View Profile
      </button>
    </header>
  )
}
