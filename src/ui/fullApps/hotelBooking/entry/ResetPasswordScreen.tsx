import { useNavigation } from '@/toolkit/pages/navigation'
import LockIcon from '~icons/ic/baseline-lock'
import { AppButton } from '../shared/AppButton'
import { AppTextField } from '../shared/AppTextField'
import { showCustomDialog } from '../shared/customDialog'
import { HotelPage } from '../shared/HotelPage'
import { ShieldAnimation } from '../shared/ShieldAnimation'

export function ResetPasswordScreen() {
  const navigation = useNavigation()
  const reset = () =>
    showCustomDialog(navigation, {
      title: 'Congratulations!',
      message: 'Your account is ready to use',
      buttonText: 'Go to home screen',
      // Replaces only the dialog, so going back from the home page leads to this page again.
      onPressed: (dialog) => dialog.replace('/homeScreen'),
    })
  return (
    <HotelPage
      title="Reset password"
      class="px-(--side) sideways:grid sideways:grid-cols-2 sideways:content-start sideways:gap-x-30 sideways:[--side:30px]"
    >
      <ShieldAnimation class="mx-auto size-[min(80vw,50dvh,400px)] sideways:row-span-4 sideways:size-[min(65dvh,280px)]" />
      <p class="mb-20 font-bold text-on-secondary">Create your new password</p>
      <AppTextField hint="New Password" icon={<LockIcon />} passwordChar="•" />
      <AppTextField hint="Confirm New Password" icon={<LockIcon />} passwordChar="•" />
      <AppButton text="Reset Password" onTap={reset} />
    </HotelPage>
  )
}
