import { useSignal } from '@preact/signals'
import { RadioRow } from '@/toolkit/controls/choices'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { MainButton, PageBar } from '../shared/parts'
import { OrderPlace } from './OrderPlace'

const addresses = [
  { title: 'Home', address: '6 Harbor Street, Brooklyn, NY 11201' },
  { title: 'Home', address: '6 Harbor Street, Brooklyn, NY 11201' },
]

const methods = [
  { label: 'Credit Card', picture: 'assets/images/fullApps/platewise/card.svg', class: 'h-20 w-70' },
  { label: 'Gpay', picture: 'assets/images/fullApps/platewise/gpay.svg', class: 'h-20 w-70' },
  { label: 'Paypal', picture: 'assets/images/fullApps/platewise/paytm.svg', class: 'h-30 w-70' },
]

/** Lets the user select an address and a payment method. Neither is required. */
export function PaymentPage({ total }: { total: number }) {
  const address = useSignal(0)
  const method = useSignal<string | undefined>(undefined)
  return (
    <Screen appBar={<PageBar title="Payment" />} bottomBar={<TotalBar total={total} />} class="bg-background">
      <div class="scroll-y size-full px-column-16 py-16">
        <h2 class="pb-10 text-18 text-black">Shipping to</h2>
        {addresses.map(({ title, address: line }, index) => (
          <div key={index} class="sheet mb-12 overflow-hidden py-6">
            <RadioRow name="address" chosen={address} value={index}>
              <span class="text-black">{title}</span>
              <span class="block text-14 text-on-secondary">{line}</span>
            </RadioRow>
          </div>
        ))}
        <h2 class="pt-12 pb-10 text-18 text-black">Payment Method</h2>
        {methods.map(({ label, picture, class: size }) => (
          <div key={label} class="sheet mb-12 overflow-hidden py-6 *:justify-between [&_svg]:order-last">
            <RadioRow name="method" chosen={method} value={label}>
              <span class="flex items-center gap-16 text-18 text-black">
                <img src={picture} alt="" class={`object-contain ${size}`} />
                {label}
              </span>
            </RadioRow>
          </div>
        ))}
      </div>
    </Screen>
  )
}

function TotalBar({ total }: { total: number }) {
  const navigation = useNavigation()
  return (
    <div class="edge-to-edge safe-sides flex min-h-[calc(100dvh/5.2)] flex-col justify-center gap-14 sideways:flex-row sideways:items-center rounded-t-16 bg-white px-column-16 pt-14 pb-[calc(16px+var(--bottom-inset))] shadow-[0_-2px_8px_#ffe8b7]">
      <p class="flex sideways:grow justify-between gap-12 text-18 font-semibold text-black">
        Total payment <span>${total.toFixed(2)}</span>
      </p>
      <MainButton class="h-67 sideways:w-1/2" onPress={() => navigation.replace(() => <OrderPlace />)}>
        Make a Payment
      </MainButton>
    </div>
  )
}
