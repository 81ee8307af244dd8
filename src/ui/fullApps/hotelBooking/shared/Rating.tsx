import StarIcon from '~icons/ic/baseline-star'
import type { HotelModel } from '../hotels/hotels'

export function Rating({ hotel }: { hotel: HotelModel }) {
  return (
    <span class="flex shrink-0 items-center gap-2 text-12 font-bold text-primary">
      <StarIcon class="text-15 text-star" />
      {hotel.rating}
    </span>
  )
}
