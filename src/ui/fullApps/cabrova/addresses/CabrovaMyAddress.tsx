import { useSignal } from '@preact/signals'
import { useAnimation } from '@/toolkit/motion/animation'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { BigButton } from '../shared/BigButton'
import { Page } from '../shared/Page'
import { CabrovaAddNewAddress } from './CabrovaAddNewAddress'

interface Address {
  type: string
  text: string
}

const addresses: readonly Address[] = [
  { type: 'Home', text: '14 Jasmine Lane, Old Town, near the River Walk' },
  { type: 'Work', text: '8 Liberty Avenue, New Market, third floor' },
  { type: 'Coffee', text: '220 Station Road, opposite the clock tower' },
]

export function CabrovaMyAddress() {
  const navigation = useNavigation()
  const slideIn = useAnimation(2000)
  const chosen = useSignal('Home')
  return (
    <Page title="My Address" backToHome class="pb-[calc(20px+var(--bottom-inset))]">
      <SlideAnimation
        position={5}
        itemCount={15}
        slideDirection="fromTop"
        animationController={slideIn}
        class="flex min-h-full flex-col gap-10 px-(--side) pt-40 short:pt-20"
      >
        {addresses.map((address) => (
          <AddressCard
            key={address.type}
            address={address}
            chosen={chosen.value === address.type}
            onChoose={() => {
              chosen.value = address.type
            }}
          />
        ))}
        <BigButton class="stays mt-auto" onTap={() => navigation.push(() => <CabrovaAddNewAddress />)}>
          ADD NEW ADDRESS
        </BigButton>
      </SlideAnimation>
    </Page>
  )
}

interface AddressCardProps {
  address: Address
  chosen: boolean
  onChoose: () => void
}

/** A tap anywhere on the card selects the address, except on its three buttons, which do nothing. */
const AddressCard = ({ address: { type, text }, chosen, onChoose }: AddressCardProps) => (
  <section
    class={`relative rounded-10 border p-14 transition-colors card-shadow ${chosen ? 'border-primary bg-[#fcf8e5]' : 'border-white bg-white'}`}
  >
    <button
      type="button"
      aria-label={`Choose ${type}`}
      aria-pressed={chosen}
      class="ink absolute inset-0 rounded-10"
      onClick={onChoose}
    />
    <div class="pointer-events-none relative text-on-primary *:pointer-events-none">
      <div class="flex items-center justify-between">
        <h2 class="text-18 font-semibold">Rowan Teller</h2>
        <button
          type="button"
          class="ink pointer-events-auto! h-30 rounded-8 bg-primary px-12 text-12 font-semibold"
        >
          {type}
        </button>
      </div>
      <p class="flex items-start gap-8 py-10 text-14/19 text-[#828282]">
        <img src="assets/images/fullApps/cabrova/pro.address.svg" alt="" class="size-22" />
        {text}
      </p>
      <div class="flex gap-12 *:pointer-events-auto">
        <button
          type="button"
          class="ink h-40 w-80 rounded-8 border border-[#c4c4c4] bg-white text-center text-14 font-medium text-[#707070]"
        >
          Edit
        </button>
        <button
          type="button"
          class="ink flex h-40 items-center gap-8 rounded-8 bg-[#e31212] px-14 text-14 font-medium text-white"
        >
          <img src="assets/images/fullApps/cabrova/delete_icon.svg" alt="" class="size-16" />
          Delete
        </button>
      </div>
    </div>
  </section>
)
