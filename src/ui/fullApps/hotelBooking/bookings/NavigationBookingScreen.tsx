import { useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import CheckIcon from '~icons/ic/baseline-check-circle'
import InfoIcon from '~icons/ic/baseline-info'
import { type HotelModel, hotelList } from '../hotels/hotels'
import { ActionChips } from '../shared/ActionChips'
import { AppButton } from '../shared/AppButton'
import { RoundedImageView } from '../shared/RoundedImageView'
import { SheetTitle, sheetClass } from '../shared/SheetTitle'

const chipList = ['All', 'Ongoing', 'Completed', 'Cancelled']
const [ongoing, completed, cancelled] = hotelList as [HotelModel, HotelModel, HotelModel]

/** The user's bookings. The chips above don't filter them: a tap only highlights the chip. */
export function NavigationBookingScreen() {
  const navigation = useNavigation()
  const selectedIndex = useSignal(0)
  return (
    <div class="space-y-15">
      <ActionChips labels={chipList} chosen={selectedIndex} class="-mx-15 mb-20 px-15" />
      <Booking hotel={ongoing} status="Paid" class="h-240">
        <div class="flex gap-10">
          <AppButton text="Cancel" light onTap={() => showCancelBooking(navigation)} />
          <AppButton text="View Ticket" onTap={() => navigation.push('/viewTicket')} />
        </div>
      </Booking>
      <Booking hotel={completed} status="Completed">
        <Note class="bg-primary-container text-primary">
          <CheckIcon class="text-20" /> Yeay, You completed it! {/* sic */}
        </Note>
      </Booking>
      <Booking
        hotel={cancelled}
        status="Cancelled and Refunded"
        badgeClass="bg-(--error-container) text-error"
      >
        <Note class="bg-(--error-container) text-error">
          <InfoIcon class="text-20" /> You cancelled this hotel booking!
        </Note>
      </Booking>
    </div>
  )
}

interface BookingProps {
  hotel: HotelModel
  status: string
  badgeClass?: string
  /** Sets the card's height. */
  class?: string
  children: ComponentChildren
}

const Booking = ({
  hotel,
  status,
  badgeClass = 'bg-primary-container text-primary',
  class: className = 'h-210',
  children,
}: BookingProps) => (
  <article
    class={`flex flex-col rounded-25 bg-white px-10 pt-10 sideways:h-140 sideways:flex-row sideways:gap-20 ${className}`}
  >
    <div class="flex gap-10 border-b-1 border-secondary pb-10 sideways:w-1/2 sideways:border-0">
      <RoundedImageView name={hotel.image} class="size-120" />
      <div class="flex min-w-0 grow flex-col items-start justify-evenly">
        <h2 class="fades w-full text-17 font-bold">{hotel.name}</h2>
        <p class="fades w-full">{hotel.location}</p>
        <p class={`rounded-10 px-10 py-5 text-12 ${badgeClass}`}>{status}</p>
      </div>
    </div>
    <div class="grow content-center sideways:pb-10">{children}</div>
  </article>
)

const Note = ({ class: className, children }: { class: string; children: ComponentChildren }) => (
  <p class={`flex items-center gap-10 rounded-15 p-10 ${className}`}>{children}</p>
)

async function showCancelBooking(navigation: Navigation) {
  const confirmed = await showSheet<boolean>(navigation, () => <BottomDialogYesNo />, {
    label: 'Cancel Booking',
    class: sheetClass,
    tall: true,
  })
  if (confirmed) navigation.push('/cancellationConfirmScreen')
}

function BottomDialogYesNo() {
  const navigation = useNavigation()
  return (
    <div class="pb-20 text-center">
      <SheetTitle>Cancel Booking</SheetTitle>
      <p class="px-20 text-20/26 font-bold">Are you sure you want to cancel your hotel booking?</p>
      <p class="p-20">Only 80% of the money you can get refund from your payment according to our policy</p>
      <div class="flex gap-20 px-(--side)">
        <AppButton text="Cancel" light onTap={() => navigation.pop()} />
        <AppButton text="Yes, Continue" onTap={() => navigation.pop(true)} />
      </div>
    </div>
  )
}
