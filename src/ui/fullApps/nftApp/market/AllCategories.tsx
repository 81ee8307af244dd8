import ChartIcon from '~icons/ic/baseline-show-chart'
import { Artwork } from '../shared/images'
import { MarketPage } from '../shared/MarketPage'
import { collectionTitle, person } from '../shared/names'
import { SearchBox } from '../shared/SearchBox'

export function AllCategories() {
  return (
    <MarketPage
      title="All Categories"
      tools={
        <div class="px-(--side) pt-[4dvh] pb-10">
          <SearchBox />
        </div>
      }
    >
      <ul class="space-y-20 px-(--side) pt-[4dvh] pb-20">
        {Array.from({ length: 7 }, (_, index) => (
          <li key={index} class="card flex min-h-[13dvh] gap-10 p-10">
            <Artwork index={index} class="size-90 shrink-0 rounded-10" />
            <div class="flex min-w-0 grow flex-col">
              <p class="flex items-center text-14 font-semibold">
                <span class="truncate">{collectionTitle} #6</span>
                <ChartIcon class="ms-auto me-5 text-18" />
                2.1
              </p>
              <p class="text-14 text-on-secondary">{person}</p>
              <div class="mt-auto flex items-center justify-between">
                <p class="text-14 text-[#ff5252]">08 :36 :57 Left</p>
                <span class="rounded-5 bg-blue px-10 py-5 text-white">Bid now</span>
              </div>
            </div>
          </li>
        ))}
      </ul>
    </MarketPage>
  )
}
