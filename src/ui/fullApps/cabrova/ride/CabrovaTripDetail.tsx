import { useNavigation } from '@/toolkit/pages/navigation'
import { BigButton } from '../shared/BigButton'
import { Picture } from '../shared/pictures'
import { Rule } from '../shared/Rule'
import { CabrovaCancelTrip } from './CabrovaCancelTrip'
import { CabrovaEndRide } from './CabrovaEndRide'
import { CallDriver, CarAndDriver, DriverRow, DriverText } from './DriverRow'
import { MapPage } from './MapWithCard'
import { PickUpDrop } from './PickUpDrop'
import { card, defaultRide, type Ride } from './trip'

export function CabrovaTripDetail({ ride = defaultRide }: { ride?: Ride }) {
  const navigation = useNavigation()
  return (
    <MapPage title="Trip Details" onMap={<PlaceLabel ride={ride} />} class="text-12">
      <h2 class="px-(--side) font-semibold">Your Ride is arriving in 10 mins</h2>
      <Rule />
      <DriverRow class="px-(--side)">
        <CarAndDriver />
        <DriverText />
        <CallDriver />
      </DriverRow>
      <Rule />
      <h2 class="px-(--side) font-semibold">Trip Route</h2>
      <Rule />
      <PickUpDrop ride={ride} class="px-(--side)" />
      <Rule />
      <div class="flex justify-between px-(--side) font-semibold">
        <span>Payment</span>
        <span>{ride.price}</span>
      </div>
      <Rule />
      <div class="flex items-center px-(--side) text-14 font-semibold">
        <Picture name="logo_master" class="h-25 w-42 object-contain" />
        <span class="grow whitespace-pre rtl:ps-12">{`   ${card}`}</span>
        <img src="assets/images/fullApps/cabrova/check_icon.svg" alt="Chosen" class="size-24" />
      </div>
      <BigButton
        class="stays mt-[2dvh]"
        onTap={() => navigation.push(() => <CabrovaCancelTrip ride={ride} />)}
      >
        CANCEL RIDE
      </BigButton>
    </MapPage>
  )
}

/** The destination's label on the map. A tap on it starts the ride. */
function PlaceLabel({ ride }: { ride: Ride }) {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      class="absolute start-1/2 top-[15dvh] sideways:start-[22vw] sideways:top-[max(40dvh,85dvh-198px)] flex h-48 -translate-y-9 items-center text-13 font-medium text-on-primary"
      onClick={() => navigation.push(() => <CabrovaEndRide ride={ride} />)}
    >
      <span class="ink flex h-30 w-100 items-center justify-center rounded-6 bg-white elevation-3">
        {ride.to}
      </span>
    </button>
  )
}
