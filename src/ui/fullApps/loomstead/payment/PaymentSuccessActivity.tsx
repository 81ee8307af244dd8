import { Screen } from '@/toolkit/controls/Screen'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useEntrance } from '../shared/entrance'
import { MainButton } from '../shared/MainButton'
import { CloseBar } from '../shared/PageBar'

/** Confirms the payment. The close button leads back to the checkout, "Continue Shopping" does nothing. */
export function PaymentSuccessActivity({ total }: { total: string }) {
  const entrance = useEntrance(8)
  const { slide } = entrance
  return (
    <Screen appBar={<CloseBar entrance={entrance} />}>
      <div class="scroll-y flex size-full flex-col items-center px-column-20 pb-30 text-center sideways:grid sideways:grid-cols-2 sideways:content-center sideways:gap-x-30 sideways:pb-50">
        <SlideAnimation {...slide(2, 'fromBottom')} class="mt-auto sideways:row-span-3 sideways:my-auto">
          <img
            src="assets/images/fullApps/loomstead/payment_success.svg"
            alt=""
            class="w-300 sideways:w-full"
          />
        </SlideAnimation>
        <SlideAnimation {...slide(3, 'fromBottom')}>
          <h1 class="pt-16 text-center text-40/48 font-bold text-heading">{total}</h1>
        </SlideAnimation>
        <SlideAnimation {...slide(4, 'fromBottom')}>
          <p class="max-w-330 pt-12 text-center text-16/24 text-quiet">
            Your payment is complete Please check the delivery status at{' '}
            <strong class="font-medium text-heading">Order Tracking</strong> page
          </p>
        </SlideAnimation>
        <SlideAnimation {...slide(5, 'fromBottom')} class="mb-auto w-full pt-40 sideways:pt-20">
          <MainButton>Continue Shopping</MainButton>
        </SlideAnimation>
      </div>
    </Screen>
  )
}
