import { HotelPage } from '../shared/HotelPage'
import { SwitchRows } from './SwitchRows'

export function ProfileNotificationSettingsScreen() {
  return (
    <HotelPage title="Notification Settings" class="px-[calc(var(--side)+10px)] pt-20">
      <SwitchRows
        labels={[
          'General Notification',
          'Sound',
          'Vibrate',
          'App Updates',
          'New Service Available',
          'New Tips Available',
        ]}
      />
    </HotelPage>
  )
}
