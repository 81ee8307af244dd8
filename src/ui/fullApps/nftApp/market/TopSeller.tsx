import { useSignal } from '@preact/signals'
import { Chooser } from '../shared/Chooser'
import { SellerAvatar } from '../shared/images'
import { MarketPage } from '../shared/MarketPage'
import { sellers } from '../shared/names'

export function TopSeller() {
  return (
    <MarketPage title="Top Sellers" tools={<Choosers />}>
      <ol class="space-y-20 px-(--side) pt-[5dvh] pb-20">
        {sellers.map((seller, index) => (
          <li key={seller.handle} class="card flex min-h-[12dvh] items-center gap-10 px-10 py-10">
            <span class="w-9 text-on-secondary">{index + 1}</span>
            <SellerAvatar {...seller} />
            <div class="min-w-0 grow space-y-[min(2vw,9px)]">
              <p class="truncate text-14 font-semibold">{seller.handle}</p>
              <p class="text-14 text-on-secondary">056 ETH</p>
            </div>
            <span class="w-[min(25vw,120px)] rounded-5 border border-on-secondary py-7 text-center font-semibold text-on-secondary">
              Follow
            </span>
          </li>
        ))}
      </ol>
    </MarketPage>
  )
}

/** Drop-downs that show the selected entry, but don't change the list. */
const Choosers = () => (
  <div class="flex gap-30 px-(--side) pt-40 pb-10 sideways:pt-10">
    <Chooser
      label="Sellers"
      chosen={useSignal('Top Seller')}
      entries={['Item 1', 'Top Seller', 'Item 3', 'Item 4', 'Item 5']}
      class="card h-[6dvh] min-h-44 w-[min(40vw,200px)] rounded-5 ps-16 pe-10"
    />
    <Chooser
      label="Time"
      chosen={useSignal('in 1 Day')}
      entries={['Item 1', 'in 1 Day', 'Item 3', 'Item 4', 'Item 5']}
      class="card h-[6dvh] min-h-44 w-[clamp(104px,30vw,150px)] rounded-5 ps-16 pe-10"
    />
  </div>
)
