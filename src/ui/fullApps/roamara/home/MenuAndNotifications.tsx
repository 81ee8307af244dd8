import { useDrawer } from '@/toolkit/pages/drawer'
import { useNavigation } from '@/toolkit/pages/navigation'
import { FloatingBar, GlassButton, Icon } from '../shared/buttons'
import { NotificationActivity } from './NotificationActivity'
import { TravelDrawer } from './TravelDrawer'

/** The two glass buttons at the top of a tab. */
export function MenuAndNotifications() {
  const navigation = useNavigation()
  const openDrawer = useDrawer(() => <TravelDrawer />, {
    class: 'w-300 max-w-[85vw] bg-white/70 backdrop-blur-[8px] shadow-[0_0_8px_#fff6]',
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
