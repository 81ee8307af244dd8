import { IconButton } from '@/toolkit/controls/IconButton'
import { AppBar, Screen } from '@/toolkit/controls/Screen'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import CloseIcon from '~icons/ic/round-close'
import { TOTAL } from '../cart/TotalPrice'
import { useEntrance } from '../entrance'
import { MainButton } from '../MainButton'

export function PaymentSuccessActivity() {
  const navigation = useNavigation()
  const { slide } = useEntrance(8)
  const close = (
    <SlideAnimation {...slide(1, 'fromTop')}>
      <IconButton label="Close" class="text-heading" onTap={() => navigation.pop()}>
        <CloseIcon />
      </IconButton>
    </SlideAnimation>
  )
  return (
    <Screen appBar={<AppBar class="bg-background" leading={close} />}>
      <div class="scroll-y flex size-full flex-col items-center px-30 pb-30 text-center">
        <SlideAnimation {...slide(2, 'fromBottom')} class="mt-auto">
          <img src="assets/images/fullApps/loomstead/payment_success.svg" alt="" class="w-300" />
        </SlideAnimation>
        <SlideAnimation {...slide(3, 'fromBottom')}>
          <h1 class="pt-16 text-center text-40/48 font-bold text-heading">{TOTAL}</h1>
        </SlideAnimation>
        <SlideAnimation {...slide(4, 'fromBottom')}>
          <p class="pt-12 text-center text-16/24 text-quiet">
            Your payment is complete Please check the delivery status at{' '}
            <strong class="font-medium text-heading">Order Tracking</strong> page
          </p>
        </SlideAnimation>
        <SlideAnimation {...slide(5, 'fromBottom')} class="mb-auto w-full pt-40">
          {/* The way back is the cross. */}
          <MainButton>Continue Shopping</MainButton>
        </SlideAnimation>
      </div>
    </Screen>
  )
}
