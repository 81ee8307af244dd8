import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import type { HotelModel } from '../hotels/hotels'
import { ActionChips } from '../shared/ActionChips'
import { AppButton } from '../shared/AppButton'
import { HotelPage } from '../shared/HotelPage'
import { GuestFields } from '../shared/ProfileForm'
import { BookHotelPaymentScreen } from './BookHotelPaymentScreen'

const titles = ['Mr.', 'Mrs.', 'Ms.']

export function BookHotelNameReservationScreen({ hotel }: { hotel: HotelModel }) {
  const navigation = useNavigation()
  const selectedTitle = useSignal(0)
  return (
    <HotelPage title="Name of Reservation" class="px-(--side) py-20">
      <ActionChips labels={titles} chosen={selectedTitle} />
      <div class="mt-20 pb-30">
        <GuestFields />
      </div>
      <AppButton
        text="Continue"
        onTap={() =>
          navigation.push(() => <BookHotelPaymentScreen hotel={hotel} />, { name: '/bookHotelPaymentScreen' })
        }
      />
    </HotelPage>
  )
}
