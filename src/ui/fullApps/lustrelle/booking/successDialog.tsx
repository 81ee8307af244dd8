import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import { SvgImg } from '../shared/SvgImg'
import { WideButton } from '../shared/WideButton'

/** Shows a dialog that confirms the booking. Closing it leads back to the payment page, which is unchanged. */
export const showSuccessDialog = (navigation: Navigation) =>
  showDialog(navigation, () => <Booked />, {
    label: 'Appointment booked',
    class: 'bg-background rounded-8 elevation-24',
  })

function Booked() {
  const navigation = useNavigation()
  return (
    <div class="flex flex-col items-center pt-20 pb-10 text-center text-on-secondary">
      <SvgImg name="successful" class="h-130 w-150" />
      <p class="px-8 pt-20 title-medium tracking-[0.5px]">Your Appointment Booked Successfully.</p>
      <div class="w-full px-15 pt-20 pb-5">
        <WideButton class="title-large py-15" onTap={() => navigation.pop()}>
          Continue Booking
        </WideButton>
      </div>
      <button type="button" class="dims px-8 py-12 body-small">
        Go to Appointment
      </button>
    </div>
  )
}
