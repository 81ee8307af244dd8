import { Fact } from '../listings/Facts'
import { Heart } from '../listings/ListingCard'
import type { NearYou } from '../listings/listings'
import { Picture } from '../shared/pictures'

export function NearYouCard({ listing }: { listing: NearYou }) {
  return (
    <article class="soft-shadow relative flex w-[88vw] max-w-400 shrink-0 gap-12 rounded-10 bg-secondary">
      <Picture name={listing.image} class="h-[max(13dvh,104px)] w-[28vw] max-w-130 shrink-0 rounded-10" />
      <div class="flex min-w-0 grow flex-col justify-center pe-12">
        <p class="text-12/18 font-medium text-quiet">{listing.title}</p>
        <h3 class="text-14/20 font-semibold">{listing.des}</h3>
        <div class="-ms-3 py-4 text-10/20 [&>span]:gap-4">
          <Fact icon="ho.address.svg" text={listing.address} />
        </div>
        <p class="text-12/18 text-accent">{listing.rs}</p>
      </div>
      <Heart like={listing.like} class="absolute end-10 top-10" />
    </article>
  )
}
