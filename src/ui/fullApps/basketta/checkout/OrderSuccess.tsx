import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { BaskettaHome } from '../home/BaskettaHome'
import { BaskettaAppbar } from '../shared/BaskettaAppbar'
import { PrimaryButton } from '../shared/PrimaryButton'

export function OrderSuccess() {
  const navigation = useNavigation()
  return (
    <Screen appBar={<BaskettaAppbar title="Order Placed" />}>
      <div class="scroll-y flex size-full flex-col items-center px-column-20 sideways:grid sideways:grid-cols-2 sideways:content-center sideways:gap-x-30">
        <div class="mt-auto pt-20 text-center">
          <h2 class="title-medium">Thank you for shopping</h2>
          <p class="text-heading">Your order has been placed successfully!</p>
        </div>
        <img
          src="assets/images/fullApps/basketta/ordersuccess.svg"
          alt=""
          class="my-40 box-content w-260 shrink-0 rounded-20 bg-surface p-25 sideways:col-start-2 sideways:row-span-2 sideways:row-start-1 sideways:my-0 sideways:w-200"
        />
        <PrimaryButton onTap={() => navigation.replaceAbove('/', () => <BaskettaHome />)}>
          Continue Shopping
        </PrimaryButton>
        <div class="mb-auto h-20 shrink-0 sideways:hidden" />
      </div>
    </Screen>
  )
}
