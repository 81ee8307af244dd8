import { useNavigation } from '@/toolkit/pages/navigation'
import { AppButton } from '../shared/AppButton'
import { HotelPage } from '../shared/HotelPage'
import { PaymentChoices } from '../shared/PaymentChoices'

export function ProfilePaymentScreen() {
  const navigation = useNavigation()
  return (
    <HotelPage title="Payment">
      <PaymentChoices />
      <AppButton text="Continue" onTap={() => navigation.pop()} />
    </HotelPage>
  )
}
