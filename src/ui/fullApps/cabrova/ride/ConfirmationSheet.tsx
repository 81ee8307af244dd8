import type { ComponentChild } from 'preact'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import { BigButton } from '../shared/BigButton'
import { ridePictures } from './MapWithCard'

/**
 * Shows a sheet that confirms a booking. "DONE" replaces the sheet with the `next` page, so going back from there leads
 * to the booking page.
 */
export const showConfirmation = (navigation: Navigation, next: () => ComponentChild) =>
  showSheet(navigation, () => <ConfirmationSheet next={next} />, {
    tall: true,
    class: 'rounded-ss-[70px] bg-white',
    label: 'Booking Confirmed!',
  })

function ConfirmationSheet({ next }: { next: () => ComponentChild }) {
  const navigation = useNavigation()
  return (
    <div class="px-30 pt-30 pb-[calc(24px+var(--bottom-inset))] text-center" data-preload={ridePictures()}>
      <img src="assets/images/fullApps/cabrova/booking_confirmed.svg" alt="" class="mx-auto h-120" />
      <h2 class="pt-20 text-24/30 font-semibold text-on-primary">Booking Confirmed!</h2>
      <p class="pt-12 pb-20 text-18/24 text-balance text-[#707070]">
        {/* sic */}
        Your booking has been confirmed Successfully, your ride will arriving in 10 mins
      </p>
      <BigButton onTap={() => navigation.replace(next)}>DONE</BigButton>
    </div>
  )
}
