import type { ComponentChild } from 'preact'
import type { HotelModel } from '../hotels/hotels'
import { Rating } from './Rating'
import { RoundedImageView } from './RoundedImageView'

interface HotelRowProps {
  hotel: HotelModel
  tag?: string
  /** A button below the price. */
  action?: ComponentChild
}

/** A hotel as a row: its picture, its name and rating, and its price. */
export function HotelRow({ hotel, tag, action }: HotelRowProps) {
  return (
    <div class="flex h-130 gap-10 rounded-25 bg-white p-10">
      <RoundedImageView name={hotel.image} tag={tag} class="aspect-square h-full" />
      <div class="flex min-w-0 grow flex-col justify-evenly">
        <p class="fades text-17 font-bold">{hotel.name}</p>
        <p class="fades">{hotel.location}</p>
        <p class="fades flex items-center text-12">
          <Rating hotel={hotel} />
          <span class="ms-5">({hotel.reviews} reviews)</span>
        </p>
      </div>
      <div class="flex flex-col items-end justify-between py-5 text-end">
        <p class="text-17 font-bold text-primary">
          {hotel.price}$<span class="block text-10 font-normal text-on-background">/night</span>
        </p>
        {action}
      </div>
    </div>
  )
}
