import type { ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import { HotelDetailScreen } from '../hotels/HotelDetailScreen'
import type { HotelModel } from '../hotels/hotels'

interface OpenHotelProps {
  hotel: HotelModel
  children: ComponentChildren
  class?: string
}

/** A card that opens the hotel's page wherever it is tapped. Other buttons on the card need `z-2` to be tappable. */
export function OpenHotel({ hotel, children, class: className = '' }: OpenHotelProps) {
  const navigation = useNavigation()
  return (
    <article class={`relative shrink-0 rounded-25 ${className}`}>
      <button
        type="button"
        aria-label={hotel.name}
        class="ink absolute inset-0 z-1 rounded-25"
        onClick={() =>
          navigation.push(() => <HotelDetailScreen hotel={hotel} />, { name: '/hotelDetailScreen' })
        }
      />
      {children}
    </article>
  )
}
