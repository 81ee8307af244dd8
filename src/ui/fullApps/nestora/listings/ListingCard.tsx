import { owner } from '../shared/people'
import { Picture, pictureFiles } from '../shared/pictures'
import { Facts } from './Facts'
import type { FeatureView } from './listings'

interface ListingCardProps {
  listing: FeatureView
  /** Called when the card is tapped. Without it, the card isn't a button. */
  onTap?: () => void
  class?: string
}

export function ListingCard({ listing, onTap, class: className = '' }: ListingCardProps) {
  return (
    <article class={`soft-shadow relative isolate flex flex-col rounded-10 bg-secondary pb-10 ${className}`}>
      <div class="relative h-[18.7dvh] min-h-120 shrink-0">
        <Picture name={listing.image} class="size-full rounded-10" />
        <Heart like={listing.like} class="absolute end-10 top-10" />
        {/* This button does nothing: homes can't be rented in the demo. */}
        <button
          type="button"
          class="ink absolute end-10 bottom-[3dvh] z-1 h-35 rounded-full bg-white/54 px-16 text-12 font-semibold"
        >
          Rent
        </button>
      </div>
      <dl class="grid grow grid-cols-[1fr_auto] content-center px-10 pt-8">
        <dt class="text-12/18 font-medium text-quiet">{listing.title}</dt>
        <dd class="text-14/18 font-semibold text-accent">{listing.rs}</dd>
        <dt class="text-16/22 font-semibold">{listing.des}</dt>
        <dd class="text-end text-12/22 font-semibold text-quiet">/Month</dd>
      </dl>
      <Facts listing={listing} class="px-10 pt-8" />
      {onTap && (
        <button
          type="button"
          aria-label={`${listing.des}, ${listing.rs}`}
          data-preload={pictureFiles(owner.image)}
          class="ink absolute inset-0 rounded-10"
          onClick={onTap}
        />
      )}
    </article>
  )
}

/** An icon that shows whether a listing is on the wish list. It isn't a button. */
export function Heart({ like, class: className = '' }: { like: boolean; class?: string }) {
  return (
    <img
      src={`assets/images/fullApps/nestora/${like ? 'wishlist_like.svg' : 'wishlist_unlike.svg'}`}
      alt={like ? 'On your wish list' : ''}
      class={`size-28 ${className}`}
    />
  )
}
