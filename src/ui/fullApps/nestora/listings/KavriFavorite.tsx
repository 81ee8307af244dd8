import { PanelPage } from '../shared/PanelPage'
import { ListingCard } from './ListingCard'
import { favorites } from './listings'

export function KavriFavorite() {
  return (
    <PanelPage title="Favorite">
      <div class="listing-columns px-20 pt-30 pb-(--bar-room)">
        {favorites.map((listing) => (
          <ListingCard key={listing.address} listing={listing} />
        ))}
      </div>
    </PanelPage>
  )
}
