import { HotelPage } from '../shared/HotelPage'
import { SwitchRows } from './SwitchRows'

export const ProfileNotificationSettingsScreen = () => (
  <HotelPage title="Notification Settings" class="px-30 pt-20">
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
