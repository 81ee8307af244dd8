import type { FeatureView } from './listings'

type ListingFacts = Pick<FeatureView, 'address' | 'bed' | 'baths' | 'sqft'>

/** A home's address, its number of beds and baths, and its size. */
export function Facts({ listing, class: className = '' }: { listing: ListingFacts; class?: string }) {
  return (
    <div class={`space-y-8 text-14/20 ${className}`}>
      <Fact icon="ho.address.svg" text={listing.address} />
      <p class="flex gap-25">
        <Fact icon="ho.beds.svg" name="Beds" text={listing.bed} />
        <Fact icon="ho.baths.svg" name="Baths" text={listing.baths} />
        <Fact icon="ho.sqft.svg" text={listing.sqft} />
      </p>
    </div>
  )
}

export function Fact({ icon, name = '', text }: { icon: string; name?: string; text: string }) {
  return (
    <span class="flex items-center gap-10">
      <img src={`assets/images/fullApps/nestora/${icon}`} alt={name} class="size-20 shrink-0" />
      {text}
    </span>
  )
}
