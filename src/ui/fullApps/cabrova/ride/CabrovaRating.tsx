import { useSignal } from '@preact/signals'
import { RatingBar } from '@/toolkit/controls/RatingBar'
import { useNavigation } from '@/toolkit/pages/navigation'
import { Rule } from '../shared/Rule'
import { CabrovaYourRide } from './CabrovaYourRide'
import { Cost, DriverPhoto, DriverRow, DriverText } from './DriverRow'
import { MapWithCard } from './MapWithCard'
import { PickUpDrop } from './PickUpDrop'
import { defaultRide, driver, type Ride } from './trip'

export function CabrovaRating({ ride = defaultRide }: { ride?: Ride }) {
  const navigation = useNavigation()
  const rating = useSignal(3)
  const rate = (stars: number) => {
    console.log(stars)
    if (stars === 5) navigation.push(() => <CabrovaYourRide />)
  }
  return (
    <MapWithCard>
      <h1 class="px-(--side) pt-30 text-12 font-semibold text-on-primary short:pt-12">
        You Reached Destination
      </h1>
      <Rule />
      <DriverRow class="px-(--side)">
        <DriverPhoto class="h-60 w-60" />
        <DriverText />
        <Cost label="Final Cost">{`${ride.price}.00`}</Cost>
        <Cost label="Time">4.00</Cost>
      </DriverRow>
      <Rule />
      <h2 class="px-(--side) text-12 font-semibold text-on-primary">Trip Route</h2>
      <Rule />
      <PickUpDrop ride={ride} times={['9:30 PM', '10:10 PM']} class="px-(--side)" />
      <Rule />
      <div class="px-(--side) pt-8 text-center short:pt-0">
        <h2 class="text-16 font-bold text-on-primary">How Was your trip with {driver.name}?</h2>
        <p class="pt-12 pb-14 text-14/19 text-[#989898] short:pt-0 short:pb-4">
          Your feedback will help us improve driving experience better
        </p>
        <RatingBar rating={rating} step={1} least={0} onRate={rate} starClass="size-40" />
      </div>
    </MapWithCard>
  )
}
