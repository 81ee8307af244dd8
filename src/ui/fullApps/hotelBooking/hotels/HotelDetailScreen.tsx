import type { ComponentType } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import ElevatorIcon from '~icons/ic/baseline-elevator'
import GymIcon from '~icons/ic/baseline-fitness-center'
import BedIcon from '~icons/ic/baseline-king-bed'
import ParkingIcon from '~icons/ic/baseline-local-parking'
import PinIcon from '~icons/ic/baseline-location-on'
import HotelIcon from '~icons/ic/baseline-maps-home-work'
import MeetingRoomIcon from '~icons/ic/baseline-meeting-room'
import PoolIcon from '~icons/ic/baseline-pool'
import RestaurantIcon from '~icons/ic/baseline-restaurant-menu'
import ServiceIcon from '~icons/ic/baseline-room-service'
import WidthIcon from '~icons/ic/baseline-width-wide'
import WifiIcon from '~icons/ic/baseline-wifi'
import BathIcon from '~icons/ic/outline-bathtub'
import { BookHotelSelectDateScreen } from '../booking/BookHotelSelectDateScreen'
import { AppButton } from '../shared/AppButton'
import { RoundedImageView } from '../shared/RoundedImageView'
import { CollapsingPicture } from './CollapsingPicture'
import { galleryPhotos } from './HotelGalleryScreen'
import type { HotelModel } from './hotels'

interface Feature {
  icon: ComponentType
  name: string
}

/** The same for every hotel. */
const details: readonly Feature[] = [
  { icon: HotelIcon, name: 'Hotels' },
  { icon: BedIcon, name: '4 Bedrooms' },
  { icon: BathIcon, name: '2 Bathrooms' },
  { icon: WidthIcon, name: '4000 sqft' },
]
const facilities: readonly Feature[] = [
  { icon: PoolIcon, name: 'Swimming Pool' },
  { icon: WifiIcon, name: 'Wifi' },
  { icon: RestaurantIcon, name: 'Restaurant' },
  { icon: ParkingIcon, name: 'Parking' },
  { icon: MeetingRoomIcon, name: 'Meeting room' },
  { icon: ElevatorIcon, name: 'Elevator' },
  { icon: GymIcon, name: 'Gym' },
  { icon: ServiceIcon, name: '24x7 Service' },
]

export function HotelDetailScreen({ hotel }: { hotel: HotelModel }) {
  const navigation = useNavigation()
  return (
    <CollapsingPicture hotel={hotel}>
      <div class="safe-sides p-20 pb-[calc(40px+var(--bottom-inset))] sideways:flex sideways:items-end sideways:gap-40 sideways:pb-[calc(20px+var(--bottom-inset))]">
        <div class="min-w-0 grow space-y-20">
          <h1 class="text-30/39 font-bold">{hotel.name}</h1>
          <p class="flex items-center gap-10">
            <PinIcon class="shrink-0 text-24 text-primary" />
            {hotel.address}
          </p>
          <div class="flex items-center justify-between font-bold">
            <h2>Gallery Photos</h2>
            <button
              type="button"
              class="ink -m-10 rounded-10 p-10 text-primary"
              onClick={() => navigation.push('/hotelGalleryScreen')}
            >
              See All
            </button>
          </div>
          <section tabIndex={0} aria-label="Photos" class="scroll-x -mx-20 flex gap-10 px-20">
            {galleryPhotos.slice(0, 5).map((photo) => (
              <RoundedImageView key={photo} name={photo} class="size-100" />
            ))}
          </section>
          <h2 class="font-bold">Details</h2>
          <Features features={details} class="text-50" />
          <h2 class="font-bold">Description</h2>
          <p class="text-15/22">{hotel.description}</p>
          <h2 class="font-bold">Facilities</h2>
          <Features features={facilities} class="text-40" />
        </div>
        {/* On a phone in landscape, the button is pinned to the bottom, beside the text. */}
        <div class="mt-20 shrink-0 sideways:sticky sideways:bottom-[calc(20px+var(--bottom-inset))] sideways:w-160">
          <AppButton
            text="Book Hotel"
            onTap={() =>
              navigation.push(() => <BookHotelSelectDateScreen hotel={hotel} />, {
                name: '/bookHotelSelectDateScreen',
              })
            }
          />
        </div>
      </div>
    </CollapsingPicture>
  )
}

/** A grid of features, with four in each row. */
const Features = ({ features, class: className }: { features: readonly Feature[]; class: string }) => (
  <ul class="grid grid-cols-4 gap-x-5 gap-y-20 text-center text-12">
    {features.map(({ icon: Icon, name }) => (
      <li key={name}>
        <span class={`flex justify-center text-primary ${className}`}>
          <Icon />
        </span>
        {name}
      </li>
    ))}
  </ul>
)
