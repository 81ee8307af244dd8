import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import SearchIcon from '~icons/ic/baseline-search'
import StarIcon from '~icons/ic/baseline-star'
import { HotelListingScreen } from '../hotels/HotelListingScreen'
import {
  bookMarkedHotelList,
  type HotelModel,
  hotelList,
  popularHotelList,
  recommendedHotelList,
  topCheapestHotelList,
  topRatedHotelList,
  trendingHotelList,
} from '../hotels/hotels'
import { ActionChips } from '../shared/ActionChips'
import { BookmarkButton } from '../shared/bookmarks'
import { HotelTile } from '../shared/HotelTile'
import { OpenHotel } from '../shared/OpenHotel'
import { RoundedImageView } from '../shared/RoundedImageView'

const sections = [
  { title: 'Recommended', hotels: recommendedHotelList },
  { title: 'Top Rated', hotels: topRatedHotelList },
  { title: 'Bookmarked', hotels: bookMarkedHotelList },
  { title: 'Popular', hotels: popularHotelList },
  { title: 'Trending', hotels: trendingHotelList },
  { title: 'Top Cheapest', hotels: topCheapestHotelList },
]

export function NavigationHomeScreen({ onSearch }: { onSearch: () => void }) {
  /** Index of the highlighted chip. It has no effect on the hotels below. */
  const selectedChipIndex = useSignal(0)
  return (
    <>
      <div class="sideways:flex sideways:items-center sideways:gap-30">
        <h2 class="mb-15 text-30/39 font-bold sideways:whitespace-nowrap">Hello, Nora</h2>
        <button
          type="button"
          class="ink mb-20 flex h-52 w-full items-center gap-12 rounded-15 bg-secondary px-12 text-black/60 sideways:mb-15"
          onClick={onSearch}
        >
          <SearchIcon class="text-25 text-on-secondary" />
          Search Hotels
        </button>
      </div>
      <ActionChips
        labels={sections.map(({ title }) => title)}
        chosen={selectedChipIndex}
        class="-mx-15 px-15"
      />
      <div class="scroll-x -mx-15 mt-15 flex gap-10 px-15">
        {hotelList.slice(0, 5).map((hotel, index) => (
          <SliderCard key={hotel.id} hotel={hotel} tag={`${index}`} />
        ))}
      </div>
      {sections.map((section) => (
        <SectionView key={section.title} {...section} />
      ))}
    </>
  )
}

const SliderCard = ({ hotel, tag }: { hotel: HotelModel; tag: string }) => (
  <OpenHotel hotel={hotel} class="h-[40dvh] w-[60vw] text-white sideways:h-110 sideways:w-[40vw]">
    <RoundedImageView name={hotel.image} tag={tag} class="size-full brightness-80" />
    <p class="absolute end-20 top-20 flex items-center gap-5 rounded-20 bg-primary px-10 py-5 sideways:end-12 sideways:top-10">
      <StarIcon />
      {hotel.rating}
    </p>
    <div class="absolute inset-x-0 bottom-0 space-y-5 rounded-b-25 bg-linear-to-t from-black/80 via-black/55 p-20 pt-60 sideways:py-12">
      <h3 class="text-20/26 font-bold">{hotel.name}</h3>
      <p class="sideways:hidden">{hotel.location}</p>
      <p class="flex items-center justify-between">
        <span>
          <b class="text-20">{hotel.price}$</b> / per night
        </span>
        <BookmarkButton hotel={hotel} class="z-2 -m-12 text-25" />
      </p>
    </div>
  </OpenHotel>
)

function SectionView({ title, hotels }: { title: string; hotels: readonly HotelModel[] }) {
  const navigation = useNavigation()
  return (
    <section>
      <div class="flex items-center justify-between pt-15 font-bold">
        <h2>{title}</h2>
        <button
          type="button"
          class="ink -me-10 rounded-10 p-10 text-primary"
          aria-label={`See All ${title}`}
          onClick={() =>
            navigation.push(() => <HotelListingScreen hotels={hotels} />, { name: '/hotelListingScreen' })
          }
        >
          See All
        </button>
      </div>
      <div class="scroll-x -mx-15 flex gap-10 px-15 pt-5">
        {hotels.map((hotel) => (
          <HotelTile key={hotel.id} hotel={hotel} class="h-265 w-180" currency="$" />
        ))}
      </div>
    </section>
  )
}
