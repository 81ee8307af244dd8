import { type Signal, useSignal } from '@preact/signals'
import { RadioRow } from '@/toolkit/controls/choices'
import { DropDown } from '@/toolkit/controls/DropDown'
import { IconButton } from '@/toolkit/controls/IconButton'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import ArrowIcon from '~icons/ic/baseline-keyboard-arrow-down'
import EditIcon from '~icons/ic/outline-edit'
import type { Bill } from '../cart/cartLines'
import { BaskettaAppbar } from '../shared/BaskettaAppbar'
import { BottomButton } from '../shared/PrimaryButton'
import { BaskettaAddAddress } from './BaskettaAddAddress'
import { addressList, dateList, paymentMethods, timeSlots } from './choices'
import { OrderSuccess } from './OrderSuccess'

/** The checkout. The user can place the order without selecting an address or a payment method. */
export function BaskettaCheckout({ bill }: { bill: Bill }) {
  const navigation = useNavigation()
  return (
    <Screen
      appBar={<BaskettaAppbar title="Checkout" />}
      bottomBar={
        <BottomButton onTap={() => navigation.push(() => <OrderSuccess />)}>PLACE ORDER</BottomButton>
      }
    >
      <div class="scroll-y size-full px-column-20 py-20">
        <AddressModule />
        <hr class="mb-16 border-black/12" />
        <TimeModule />
        <hr class="my-16 border-black/12" />
        <PaymentModule />
        <hr class="my-12 border-black/12" />
        <p class="flex justify-between">
          Total {bill.itemCount} items in cart
          <bdi>${bill.grandTotal.toFixed(2)}</bdi>
        </p>
      </div>
    </Screen>
  )
}

const card = 'relative my-6 rounded-4 bg-white faint-lift'

function AddressModule() {
  const navigation = useNavigation()
  const selectedAddress = useSignal<number | undefined>(undefined)
  const openForm = () => navigation.push(() => <BaskettaAddAddress />)
  return (
    <section>
      <h2>Shipping to</h2>
      {addressList.map(({ type, mobile, address, area, city, state, country, pincode }, index) => (
        <div key={address} class={card}>
          <RadioRow name="address" chosen={selectedAddress} value={index}>
            <span class="block pe-24 text-14/20">
              <span class="block text-15">{type}</span>
              {[address, area, city, state, country, pincode].join(', ')}
              <span class="block">Mob: {mobile}</span>
            </span>
          </RadioRow>
          <IconButton
            label={`Edit ${address}`}
            class="absolute! end-0 top-1/2 z-2 -translate-y-1/2 text-offer"
            onTap={openForm}
          >
            <EditIcon class="text-15" />
          </IconButton>
        </div>
      ))}
      <button
        type="button"
        class="ink ms-auto -me-8 block rounded-4 px-8 py-14 text-offer"
        onClick={openForm}
      >
        Add New Address
      </button>
    </section>
  )
}

function TimeModule() {
  const selectedDate = useSignal(dateList[0] as string)
  const selectedTime = useSignal(timeSlots[0] as string)
  return (
    <section>
      <h2 class="pb-10">Peferred Delivery Time {/* sic */}</h2>
      <div class="flex gap-10">
        <BoxedDropDown label="Date" choices={dateList} chosen={selectedDate} class="basis-2/5" />
        <BoxedDropDown label="Time" choices={timeSlots} chosen={selectedTime} class="basis-3/5" />
      </div>
    </section>
  )
}

interface BoxedDropDownProps {
  label: string
  choices: readonly string[]
  chosen: Signal<string>
  /** Class that sets the drop-down's share of the row's width, such as `basis-2/5`. */
  class: string
}

const BoxedDropDown = ({ label, choices, chosen, class: className }: BoxedDropDownProps) => (
  <div class={`relative min-w-0 ${className}`}>
    <span class="pointer-events-none absolute start-10 top-7 text-11 text-quiet">{label}</span>
    <DropDown
      hint={label}
      choices={choices}
      label={(choice) => <span class="text-14">{choice}</span>}
      chosen={chosen}
      icon={<ArrowIcon class="-mt-14 text-22 text-primary" />}
      class="h-54 w-full rounded-10 border border-quiet/50 ps-10 pe-6 pt-16"
      menuClass="rounded-10 bg-primary text-on-primary elevation-8"
    />
  </div>
)

function PaymentModule() {
  const selectedPayment = useSignal<number | undefined>(undefined)
  return (
    <section>
      <h2>Payment Method</h2>
      {paymentMethods.map(({ name, icon }, index) => (
        <div key={name} class={card}>
          <RadioRow name="payment" chosen={selectedPayment} value={index}>
            <span class="flex items-center justify-between text-15">
              {name}
              <img src={icon} alt="" class="h-28 max-w-56" />
            </span>
          </RadioRow>
        </div>
      ))}
    </section>
  )
}
