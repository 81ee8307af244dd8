import { useSignal } from '@preact/signals'
import { BackGuard } from '@/toolkit/pages/BackGuard'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { pictureFiles } from '../shared/pictures'
import { CabrovaHomeScreen } from './CabrovaHomeScreen'
import { DrawerScreen } from './DrawerScreen'

/** Value of `data-preload`: the first pictures on the pages for rides, trips and payment methods. */
const nextPictures = pictureFiles(
  'economy',
  'standart',
  'deluxe',
  'driver',
  'logo_master',
  'logo_visa',
  'logo_cash',
)

/** The home screen, with the drawer hidden behind it. While the drawer is open, the home screen is moved aside. */
export function HomePage() {
  useStatusBar('dark', '--primary')
  const isDrawerOpen = useSignal(false)
  const closeDrawer = () => {
    isDrawerOpen.value = false
    return false
  }
  return (
    <BackGuard active={isDrawerOpen.value} onBack={closeDrawer}>
      <div class="relative size-full overflow-hidden border-x-0 bg-primary" data-preload={nextPictures}>
        <DrawerScreen isOpen={isDrawerOpen} />
        <CabrovaHomeScreen isDrawerOpen={isDrawerOpen} />
      </div>
    </BackGuard>
  )
}
