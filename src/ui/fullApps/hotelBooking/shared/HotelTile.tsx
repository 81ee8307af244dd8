import type { HotelModel } from '../hotels/hotels'
import { BookmarkButton } from './bookmarks'
import { OpenHotel } from './OpenHotel'
import { Rating } from './Rating'
import { RoundedImageView } from './RoundedImageView'

interface HotelTileProps {
  hotel: HotelModel
  /** Sets the card's size. */
  class: string
  currency?: string
}

/** A hotel as a tall card. When a tap opens the hotel's page, the card's picture flies to the top of that page. */
export function HotelTile({ hotel, class: className, currency = '' }: HotelTileProps) {
  return (
    <OpenHotel hotel={hotel} class={`flex flex-col justify-between bg-white p-10 ${className}`}>
      <RoundedImageView name={hotel.image} tag={hotel.id} class="aspect-square w-full" />
      <p class="fades font-bold">{hotel.name}</p>
      <p class="fades flex gap-10 text-12">
        <Rating hotel={hotel} />
        {hotel.location}
      </p>
      <p class="flex items-center">
        <b>
          {hotel.price}
          {currency}
        </b>
        <span class="ms-4 grow text-10">/ per night</span>
        <BookmarkButton hotel={hotel} class="z-2 -m-9 text-30" />
      </p>
    </OpenHotel>
  )
}
