import { useNavigation } from '@/toolkit/pages/navigation'
import { showDrawer } from '@/toolkit/pages/overlays'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { Drawer } from '../frame/Drawer'

export function HomePage() {
  useStatusBar('light', '#683f6a')
  return (
    <div class="scroll-y size-full">
      <header class="plum-gradient rounded-b-30 px-8 pt-(--top-inset) pb-60 text-white">
        <Buttons />
      </header>
    </div>
  )
}

function Buttons() {
  const navigation = useNavigation()
  return (
    <div class="flex justify-between">
      <button
        type="button"
        aria-label="Menu"
        class="dims flex size-56 items-center justify-center"
        onClick={() => showDrawer(navigation, () => <Drawer frame={navigation} />)}
      >
        <TintedIcon src="assets/images/fullApps/vaultiq/drawer_button.svg" class="size-40" />
      </button>
      <button
        type="button"
        aria-label="Notifications"
        class="dims relative flex size-56 items-center justify-center"
      >
        <TintedIcon src="assets/images/fullApps/vaultiq/notification_button.svg" class="size-40" />
        <span class="absolute end-2 top-2 flex size-20 items-center justify-center rounded-full bg-error text-10">
          2
        </span>
      </button>
    </div>
  )
}
