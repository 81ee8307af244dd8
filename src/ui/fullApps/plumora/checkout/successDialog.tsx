import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import { Lottie } from '@/toolkit/pictures/Lottie'

/**
 * Confirms the order. Resolves to `true` if the user taps "Continue Shopping", or to `undefined` if the dialog is
 * dismissed; the checkout then stays open.
 */
export const showSuccessDialog = (navigation: Navigation) =>
  showDialog<true>(navigation, () => <OrderPlaced />, {
    label: 'Order placed',
    class: 'bg-white rounded-8 elevation-24',
  })

function OrderPlaced() {
  const navigation = useNavigation()
  return (
    <div class="flex flex-col items-center px-24 pt-20 pb-24">
      <Lottie src="assets/images/fullApps/plumora/OrderSuccess.json" class="h-100" />
      <p class="title-medium pb-15 text-center tracking-[0.5px] text-[#666]">
        Your Order Successfully Place {/* sic */}
      </p>
      <button
        type="button"
        class="ink title-large rounded-30 bg-primary px-24 py-10 font-normal tracking-[0.5px] text-white"
        onClick={() => navigation.pop(true)}
      >
        Continue Shopping
      </button>
    </div>
  )
}
