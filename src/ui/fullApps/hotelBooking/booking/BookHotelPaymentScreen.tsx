import { useNavigation } from '@/toolkit/pages/navigation'
import type { HotelModel } from '../hotels/hotels'
import { AppButton } from '../shared/AppButton'
import { HotelPage } from '../shared/HotelPage'
import { PaymentChoices } from '../shared/PaymentChoices'
import { BookHotelBookingDescriptionScreen } from './BookHotelBookingDescriptionScreen'

export function BookHotelPaymentScreen({ hotel }: { hotel: HotelModel }) {
  const navigation = useNavigation()
  return (
    <HotelPage title="Payment">
      <PaymentChoices />
      <AppButton
        text="Continue"
        onTap={() =>
          navigation.push(() => <BookHotelBookingDescriptionScreen hotel={hotel} />, {
            name: 'bookHotelBookingDescriptionScreen',
          })
        }
      />
    </HotelPage>
  )
}
