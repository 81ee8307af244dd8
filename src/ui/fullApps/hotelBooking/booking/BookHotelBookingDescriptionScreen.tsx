import { useNavigation } from '@/toolkit/pages/navigation'
import type { HotelModel } from '../hotels/hotels'
import { AppButton } from '../shared/AppButton'
import { BookmarkButton } from '../shared/bookmarks'
import { showCustomDialog } from '../shared/customDialog'
import { HotelPage } from '../shared/HotelPage'
import { HotelRow } from '../shared/HotelRow'

export function BookHotelBookingDescriptionScreen({ hotel }: { hotel: HotelModel }) {
  const navigation = useNavigation()
  const confirm = () =>
    showCustomDialog(navigation, {
      title: 'Payment successful!',
      message: 'Successfully made payment and hotel booking!',
      buttonText: 'OK',
      onPressed: (dialog) => dialog.popUntil('/hotelDetailScreen'),
    })
  return (
    <HotelPage title="Booking Details">
      <div class="mt-50 mb-75">
        <HotelRow hotel={hotel} action={<BookmarkButton hotel={hotel} class="-m-10" />} />
      </div>
      <AppButton text="Confirm Payment" onTap={confirm} />
    </HotelPage>
  )
}
