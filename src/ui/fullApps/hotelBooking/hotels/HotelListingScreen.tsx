import { signal } from '@preact/signals'
import { IconButton } from '@/toolkit/controls/IconButton'
import GridIcon from '~icons/ic/round-grid-view'
import ListIcon from '~icons/ic/round-view-list'
import { BookmarkButton } from '../shared/bookmarks'
import { HotelPage } from '../shared/HotelPage'
import { HotelRow } from '../shared/HotelRow'
import { HotelTile } from '../shared/HotelTile'
import { OpenHotel } from '../shared/OpenHotel'
import type { HotelModel } from './hotels'

/** Whether hotels are shown as a grid. The choice applies to all lists of hotels until the app is closed. */
const isGridActive = signal(true)

export function HotelListingScreen({ hotels }: { hotels: readonly HotelModel[] }) {
  return (
    <HotelPage
      title="Recently Booked" // sic: every list has this title
      actions={<LayoutSwitch />}
      class="px-10"
    >
      {isGridActive.value ? (
        <div class="grid grid-cols-2 gap-10 min-[700px]:grid-cols-4">
          {hotels.map((hotel) => (
            <HotelTile key={hotel.id} hotel={hotel} class="aspect-[1/1.45]" />
          ))}
        </div>
      ) : (
        <div class="space-y-15">
          {hotels.map((hotel, index) => (
            <OpenHotel key={hotel.id} hotel={hotel}>
              <HotelRow
                hotel={hotel}
                tag={`${index}`}
                action={<BookmarkButton hotel={hotel} class="z-2 -m-10" />}
              />
            </OpenHotel>
          ))}
        </div>
      )}
    </HotelPage>
  )
}

const LayoutSwitch = () =>
  [
    { label: 'List', icon: <ListIcon />, isGrid: false },
    { label: 'Grid', icon: <GridIcon />, isGrid: true },
  ].map(({ label, icon, isGrid }) => (
    <IconButton
      key={label}
      label={label}
      class={isGrid === isGridActive.value ? 'text-primary' : 'text-on-secondary'}
      onTap={() => {
        isGridActive.value = isGrid
      }}
    >
      {icon}
    </IconButton>
  ))
