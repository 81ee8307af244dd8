import { useNavigation } from '@/toolkit/pages/navigation'
import { Icon, MilkButton } from '../shared/buttons'
import { Picture } from '../shared/pictures'
import { DetailActivity } from './DetailActivity'
import { firstPictures, type TopTripsModel, topTripsList } from './places'

/** A horizontally scrolling row of the top trips. */
export function TopTrips() {
  return (
    <div class="scroll-x flex gap-20 py-10 ps-18 pe-10">
      {topTripsList.map((trip, index) => (
        <TopTripCard key={trip.name} trip={trip} index={index} />
      ))}
    </div>
  )
}

function TopTripCard({ trip, index }: { trip: TopTripsModel; index: number }) {
  const navigation = useNavigation()
  return (
    <article class="relative shrink-0">
      <button
        type="button"
        data-preload={firstPictures(trip)}
        class="ink flex h-250 w-170 flex-col rounded-30 bg-grey/20"
        onClick={() => navigation.push(() => <DetailActivity type="toptrips" index={index} />)}
      >
        <Picture name={trip.picture} class="h-170 w-full shrink-0 rounded-30" />
        {trip.isNew && (
          <span class="leaf absolute top-0 start-0 flex h-[max(30px,100dvh/24)] w-82 items-center justify-center text-15 font-bold">
            NEW
          </span>
        )}
        <span class="truncate px-10 pt-8 text-18/24">{trip.name}</span>
        <span class="truncate ps-10 pe-50 text-15/20 text-grey">{trip.location}</span>
      </button>
      <div class="absolute end-6 bottom-6">
        <MilkButton label="Favourite" class="size-40">
          <Icon name="active_heart" class="size-20" />
        </MilkButton>
      </div>
    </article>
  )
}
