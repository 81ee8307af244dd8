import { type Signal, useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import PlayIcon from '~icons/ic/round-play-arrow'
import ChosenIcon from '~icons/ic/round-radio-button-checked'
import UnchosenIcon from '~icons/ic/round-radio-button-unchecked'
import RemoveIcon from '~icons/ic/round-remove'
import { PaymentSuccessActivity } from '../payment/PaymentSuccessActivity'
import { PaymentsActivity } from '../payment/PaymentsActivity'
import { AddButton } from '../shared/AddButton'
import { useEntrance } from '../shared/entrance'
import { BackArrow, PageBar } from '../shared/PageBar'
import { pictureFiles } from '../shared/pictures'
import { ShippingAddressActivity } from './ShippingAddressActivity'
import { TotalPrice } from './TotalPrice'

interface Address {
  tag: string
  phone: string
  place: string
}

const addresses: readonly Address[] = [
  { tag: 'Home', phone: '12065550147', place: '658 Yost island Apt, Seattle, US' },
  { tag: 'Work', phone: '14165550182', place: '72 Markham Apt, Ontario, CA' },
  { tag: 'Other', phone: '14165550182', place: '72 Markham Apt, Ontario, CA' },
]

export function CheckoutActivity({ total }: { total: string }) {
  const navigation = useNavigation()
  const entrance = useEntrance(11)
  const { slide } = entrance
  const selectedAddress = useSignal('Home')
  return (
    <Screen
      appBar={<PageBar title="Checkout" leading={<BackArrow entrance={entrance} />} />}
      bottomBar={
        <SlideAnimation {...slide(9, 'fromBottom')} class="pb-(--bottom-inset)">
          <TotalPrice total={total}>
            <button
              type="button"
              class="ink flex h-44 items-center gap-4 rounded-20 bg-primary ps-22 pe-14 text-16 font-medium text-white"
              onClick={() => navigation.push(() => <PaymentSuccessActivity total={total} />)}
            >
              Pay now
              <PlayIcon class="text-20 rtl:-scale-x-100" />
            </button>
          </TotalPrice>
        </SlideAnimation>
      }
    >
      <div data-preload={pictureFiles('map')} class="scroll-y size-full px-column-20 py-16">
        <SlideAnimation {...slide(2, 'fromLeft')}>
          <h2 class="pb-12 text-18 font-bold text-heading">Payment Method</h2> {/* sic: for addresses */}
        </SlideAnimation>
        {addresses.map((address, index) => (
          <SlideAnimation key={address.tag} {...slide(3 + index, 'fromLeft')} class="pb-14">
            <AddressCard address={address} selectedAddress={selectedAddress} />
          </SlideAnimation>
        ))}
        <SlideAnimation {...slide(6, 'fromLeft')}>
          <AddButton onTap={() => navigation.push(() => <ShippingAddressActivity />)}>Add Location</AddButton>
        </SlideAnimation>
        <SlideAnimation {...slide(7, 'fromLeft')}>
          <h2 class="pt-22 pb-12 text-18 font-bold text-heading">To pay</h2>
        </SlideAnimation>
        <SlideAnimation {...slide(8, 'fromLeft')}>
          <PaymentCard outlined={selectedAddress.value === 'Home'} />
        </SlideAnimation>
      </div>
    </Screen>
  )
}

function AddressCard({ address, selectedAddress }: { address: Address; selectedAddress: Signal<string> }) {
  const { tag, phone, place } = address
  const isChosen = tag === selectedAddress.value
  const Mark = isChosen ? ChosenIcon : UnchosenIcon
  return (
    <label
      class={`ink relative flex items-start gap-10 rounded-10 border bg-white p-14 drop-shadow-2 ${isChosen ? 'border-accent' : 'border-white'}`}
    >
      <input
        type="radio"
        name="address"
        aria-label={tag}
        class="absolute inset-0 opacity-0"
        checked={isChosen}
        onChange={() => {
          selectedAddress.value = tag
        }}
      />
      <Mark class="shrink-0 text-22 text-accent" />
      <span class="grow">
        <span class="block text-16/22 font-bold text-heading">{tag}</span>
        <span class="mt-6 block text-14/20 text-quiet">
          {phone}
          <br />
          {place}
        </span>
      </span>
      <span class="flex size-24 items-center justify-center rounded-full bg-secondary/50 text-16">
        <RemoveIcon />
      </span>
    </label>
  )
}

/** The payment method. `CheckoutActivity` outlines it in orange only while the first address is selected. */
function PaymentCard({ outlined }: { outlined: boolean }) {
  const navigation = useNavigation()
  return (
    <section
      class={`flex items-center gap-14 rounded-10 border bg-white p-14 drop-shadow-2 ${outlined ? 'border-accent' : 'border-white'}`}
    >
      <img src="assets/images/fullApps/loomstead/wallet.svg" alt="" class="size-32" />
      <p class="grow text-13/18 text-quiet">
        Pay Using
        <span class="block text-16/22 font-bold text-heading">Apple Pay</span>
      </p>
      <button
        type="button"
        class="ink -m-8 rounded-8 p-12 text-14 font-medium text-accent"
        onClick={() => navigation.push(() => <PaymentsActivity />)}
      >
        Change
      </button>
    </section>
  )
}
