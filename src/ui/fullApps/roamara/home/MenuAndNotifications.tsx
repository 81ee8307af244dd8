import { useDrawer } from '@/toolkit/pages/drawer'
import { useNavigation } from '@/toolkit/pages/navigation'
import { FloatingBar, GlassButton, Icon } from '../shared/buttons'
import { NotificationActivity } from './NotificationActivity'
import { TravelDrawer } from './TravelDrawer'

/** The glass buttons for the menu and the notifications at the top of a tab. */
export function MenuAndNotifications() {
  const navigation = useNavigation()
  const openDrawer = useDrawer(() => <TravelDrawer />, {
    // The drawer is more opaque behind its texts, so that the grey ones can also be read over dark pictures.
    class:
      'w-300 max-w-[85vw] bg-linear-to-r from-white/95 from-50% via-white/87 via-70% to-white/60 backdrop-blur-[8px] backdrop-saturate-200 shadow-[0_0_8px_#fff6] rtl:bg-linear-to-l',
  })
  return (
    <FloatingBar>
      <GlassButton label="Menu" onTap={openDrawer}>
        <Icon name="drawer_icon" class="size-24" />
      </GlassButton>
      <GlassButton label="Notifications" onTap={() => navigation.push(() => <NotificationActivity />)}>
        <Icon name="notifications_icon" class="size-24" />
      </GlassButton>
    </FloatingBar>
  )
}
