import { type Signal, useSignal } from '@preact/signals'
import { useAnimation } from '@/toolkit/motion/animation'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { CabrovaPaymentMethod } from '../payment/CabrovaPaymentMethod'
import { BigButton } from '../shared/BigButton'
import { Page } from '../shared/Page'
import { Picture } from '../shared/pictures'
import { CabrovaTripDetail } from './CabrovaTripDetail'
import { showConfirmation } from './ConfirmationSheet'
import { PickUpDrop } from './PickUpDrop'
import { card, defaultRide, type Ride } from './trip'

const recent = [
  '12 Lake Road, Old Town',
  '31 Market Road, New Market',
  '5 Palace Road, Hillview',
  '77 River Walk, Eastbank',
]

export function CabrovaChooseDesScreen({ ride = defaultRide }: { ride?: Ride }) {
  const navigation = useNavigation()
  const chosen = useSignal(ride)
  return (
    <Page
      title="Choose Destination"
      class="flex flex-col pb-[calc(20px+var(--bottom-inset))] sideways:flex-row"
    >
      <div class="shrink-0 sideways:w-[calc(0.44*var(--safe-width))] sideways:[--side:24px]">
        <PickUpDrop
          ride={ride}
          class="mx-(--side) mt-[5dvh] rounded-20 bg-white px-15 py-20 card-shadow short:py-12"
        />
        <ul class="space-y-11 px-(--side) pt-24 pb-22 short:space-y-4 short:pt-16 short:pb-12">
          {recent.map((address) => (
            <li key={address} class="flex items-center gap-20 text-14/20 font-semibold text-on-primary">
              <img src="assets/images/fullApps/cabrova/clock_icon.svg" alt="" class="size-18" />
              {address}
            </li>
          ))}
        </ul>
      </div>
      <div class="beside flex min-w-0 grow flex-col sideways:pt-10">
        <h2 class="px-(--side) text-16 font-bold text-on-primary">SUGGESTED RIDES</h2>
        <RideClasses chosen={chosen} />
        <CardDetail chosen={chosen} />
        <BigButton
          class="stays mt-auto"
          onTap={() => showConfirmation(navigation, () => <CabrovaTripDetail ride={chosen.value} />)}
        >
          BOOK RIDE
        </BigButton>
      </div>
    </Page>
  )
}

interface RideClass {
  picture: string
  title: string
  price: string
}

const rideClasses: readonly RideClass[] = [
  { picture: 'economy', title: 'Economy', price: '$50' },
  { picture: 'standart', title: 'Standart', price: '$70' }, // sic
  { picture: 'deluxe', title: 'Deluxe', price: '$80' },
]

/** Lets the user select a class of car. `Ride` doesn't contain the class, so its price identifies the selected one. */
function RideClasses({ chosen }: { chosen: Signal<Ride> }) {
  const slideIn = useAnimation(2000)
  return (
    <SlideAnimation position={5} itemCount={15} slideDirection="fromRight" animationController={slideIn}>
      <section
        class="scroll-x flex scroll-px-(--side) gap-12 px-(--side) pt-10 pb-15"
        aria-label="Suggested rides"
      >
        {rideClasses.map(({ picture, title, price }) => (
          <button
            key={title}
            type="button"
            aria-pressed={chosen.value.price === price}
            class="ink shrink-0 rounded-10 bg-[#efefef] p-8 text-on-primary transition-colors soft-shadow aria-pressed:bg-primary"
            onClick={({ currentTarget }) => {
              chosen.value = { ...chosen.value, price }
              currentTarget.scrollIntoView({ behavior: 'smooth', block: 'nearest', inline: 'nearest' })
            }}
          >
            <Picture name={picture} class="h-[max(64px,9dvh)] w-[30vw] max-w-140 object-contain" />
            <span class="block px-4 pt-6 text-11/14 font-semibold opacity-75">{title}</span>
            <span class="block px-4 text-14/19 font-bold">{price}</span>
          </button>
        ))}
      </section>
    </SlideAnimation>
  )
}

function CardDetail({ chosen }: { chosen: Signal<Ride> }) {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      class="ink mx-(--side) mb-16 flex h-56 shrink-0 w-(--column) items-center gap-16 rounded-10 bg-[#f6f6f6] px-16 text-16 font-semibold text-on-primary"
      onClick={() => navigation.push(() => <CabrovaPaymentMethod ride={chosen.value} />)}
    >
      <Picture name="logo_master" class="h-25 w-42 object-contain" />
      <span class="grow">{card}</span>
      <img src="assets/images/fullApps/cabrova/check_icon.svg" alt="Chosen" class="size-24" />
    </button>
  )
}
