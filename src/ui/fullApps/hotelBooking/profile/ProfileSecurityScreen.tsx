import { useNavigation } from '@/toolkit/pages/navigation'
import { AppButton } from '../shared/AppButton'
import { HotelPage } from '../shared/HotelPage'
import { SwitchRows } from './SwitchRows'

export function ProfileSecurityScreen() {
  const navigation = useNavigation()
  return (
    <HotelPage title="Security" class="px-[calc(var(--side)+10px)] pt-20">
      <SwitchRows labels={['Touch ID', 'Face ID', 'PIN PASSWORD', '2 Factor Verification']} />
      <AppButton text="Change Password" light class="mt-20" onTap={() => navigation.pop()} />
    </HotelPage>
  )
}
