import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import { BigButton } from '../shared/BigButton'
import { NoteField } from '../shared/NoteField'
import { Rule } from '../shared/Rule'
import { CabrovaRating } from './CabrovaRating'
import { MapPage } from './MapWithCard'
import { defaultRide, type Ride } from './trip'

const reasons = ['I got lift', 'Driver is late', 'Change My Mind']

export function CabrovaCancelTrip({ ride = defaultRide }: { ride?: Ride }) {
  const navigation = useNavigation()
  const chosen = useSignal('')
  return (
    <MapPage title="Cancel Trip" class="flex flex-col">
      <h2 class="px-(--side) text-16 font-semibold">Cancel My Ride</h2>
      <Rule class="mx-(--side) mt-9" />
      <section aria-label="Reason">
        {reasons.map((reason) => (
          <button
            key={reason}
            type="button"
            aria-pressed={chosen.value === reason}
            class="ink flex h-48 w-full items-center justify-between px-(--side) text-14"
            onClick={() => {
              chosen.value = reason
            }}
          >
            {reason}
            {chosen.value === reason && (
              <img src="assets/images/fullApps/cabrova/cancel_tick.svg" alt="" class="size-20" />
            )}
          </button>
        ))}
      </section>
      <p class="px-(--side) py-14 text-14">Other</p>
      <NoteField hint=" Give a Reason" />
      <BigButton class="stays mt-auto" onTap={() => navigation.push(() => <CabrovaRating ride={ride} />)}>
        CANCEL RIDE
      </BigButton>
    </MapPage>
  )
}
