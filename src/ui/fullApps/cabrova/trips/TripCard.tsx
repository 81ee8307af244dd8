import { Cost, DriverPhoto, DriverRow, DriverText } from '../ride/DriverRow'
import { PickUpDrop } from '../ride/PickUpDrop'
import { Rule } from '../shared/Rule'
import type { Trip } from './trips'

/** A card with a trip's route. It also shows the cost of an upcoming trip, or the driver of a past one. */
export function TripCard({ trip }: { trip: Trip }) {
  return (
    <section class="mb-16 rounded-15 bg-white p-14 card-shadow">
      {!trip.rideCost && (
        <>
          <DriverRow>
            <DriverPhoto class="h-50 w-50" />
            <DriverText />
            {trip.paid ? <Paid {...trip.paid} /> : <CancelTag />}
          </DriverRow>
          <Rule class="my-9" />
          <h3 class="text-12 font-semibold text-on-primary">Trip Route</h3>
          <Rule class="my-9" />
        </>
      )}
      <PickUpDrop times={trip.times} />
      {trip.rideCost && (
        <>
          <Rule class="mt-14 mb-9" />
          <p class="flex justify-between text-14 font-semibold text-on-primary">
            <span>Ride Cost</span>
            <span>{trip.rideCost}</span>
          </p>
        </>
      )}
    </section>
  )
}

const Paid = ({ finalCost, time }: { finalCost: string; time: string }) => (
  <>
    <Cost label="Final Cost">{finalCost}</Cost>
    <Cost label="Time">{time}</Cost>
  </>
)

const CancelTag = () => (
  <button type="button" class="ink h-30 shrink-0 rounded-8 bg-[#e31212] px-12 text-11 font-medium text-white">
    Cancel
  </button>
)
