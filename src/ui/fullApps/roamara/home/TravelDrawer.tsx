import { BackButton } from '@/toolkit/controls/BackButton'
import { platform } from '@/toolkit/device/platform'
import { useNavigation } from '@/toolkit/pages/navigation'
import CloseIcon from '~icons/ic/baseline-close'

const account = ['My account', 'Notification', 'My Trips', 'Language', 'Settings']
const about = ['Blog', 'FAQ', 'Privacy Policy', 'Terms & Conditions', 'Contact Us']

export function TravelDrawer() {
  const navigation = useNavigation()
  return (
    <>
      <header class="mt-[max(100dvh/20.5,var(--top-inset)+10px)] mb-[calc(100dvh/15.2)] flex items-center gap-20 ps-20">
        {platform() === 'ios' && <BackButton class="-me-20" />}
        <button
          type="button"
          aria-label="Close"
          class="ink milk rounded-full p-10 text-24 text-black"
          onClick={() => navigation.pop()}
        >
          <CloseIcon />
        </button>
        <h2 class="text-20 font-medium">Menu</h2>
      </header>
      {account.map((row) => (
        <button key={row} type="button" class="ink block w-full px-20 py-7 text-25/34 text-on-secondary">
          {row}
        </button>
      ))}
      <div class="h-60" />
      {about.map((row) => (
        <button key={row} type="button" class="ink block w-full px-20 py-6 text-20/28">
          {row}
        </button>
      ))}
    </>
  )
}
