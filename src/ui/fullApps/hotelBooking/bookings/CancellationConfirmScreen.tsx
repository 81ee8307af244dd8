import { useNavigation } from '@/toolkit/pages/navigation'
import { AppButton } from '../shared/AppButton'
import { showCustomDialog } from '../shared/customDialog'
import { HotelPage } from '../shared/HotelPage'
import { PaymentChoices } from '../shared/PaymentChoices'

export function CancellationConfirmScreen() {
  const navigation = useNavigation()
  const confirm = () =>
    showCustomDialog(navigation, {
      title: 'Successful!',
      message: 'You have successfully cancelled your order, 80% amount will be returned to your account!',
      buttonText: 'OK',
      onPressed: (dialog) => dialog.pop(),
    })
  return (
    <HotelPage title="Cancel Hotel Booking" class="px-(--side) py-20">
      <p>Please select a payment refund method (Only 80% of payment amount will be refunded).</p>
      <PaymentChoices />
      <p class="mb-30 flex justify-evenly">
        <s>Paid: $479.5</s>
        <b>Refund: $383.8</b>
      </p>
      <AppButton text="Confirm Cancellation" onTap={confirm} />
    </HotelPage>
  )
}
