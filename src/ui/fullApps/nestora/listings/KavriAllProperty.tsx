import { BackButton } from '@/toolkit/controls/BackButton'
import CheckIcon from '~icons/ic/baseline-check'
import { PanelPage } from '../shared/PanelPage'
import { SearchPill } from '../shared/SearchPill'
import { useBlurredSheets } from '../shared/useBlurredSheets'
import { ListingCard } from './ListingCard'
import { allProperties } from './listings'

/** The search results, which are the same for every search. */
export function KavriAllProperty() {
  const sheets = useBlurredSheets()
  return (
    <PanelPage title="All Properties" closes above={sheets.blur} class="flex flex-col overflow-hidden">
      <div class="px-[4vw] pt-30 sideways:flex sideways:items-center sideways:gap-30 sideways:pt-10">
        <SearchPill hint="Mumbai" filters class="mb-10 sideways:mb-0 sideways:grow" />
        <div class="flex items-center justify-between px-[1vw] sideways:grow">
          <h2 class="text-14 font-semibold">7 Result Founds</h2>
          <button
            type="button"
            aria-label="Sort"
            class="ink -me-10 flex size-44 items-center justify-center rounded-full"
            onClick={() => sheets.show('Sort By', () => <SortBy />, 'bg-white')}
          >
            <img src="assets/images/fullApps/nestora/images/sort_by.png" alt="" class="size-24" />
          </button>
        </div>
      </div>
      <div class="scroll-y min-h-0 grow">
        <div class="listing-columns px-20 pt-10 pb-[calc(20px+var(--bottom-inset))]">
          {allProperties.map((listing) => (
            <ListingCard key={listing.address} listing={listing} />
          ))}
        </div>
      </div>
    </PanelPage>
  )
}

/** Display only: the order of the results can't be changed. */
const SortBy = () => (
  <div class="px-column-20 pt-20 pb-[calc(30px+var(--bottom-inset))]">
    <header class="relative mb-10 flex h-48 items-center justify-center">
      <BackButton class="absolute -start-4 text-[#200e32]" />
      <h2 class="text-20">Sort By</h2>
    </header>
    <ul>
      {['Newest First', 'Oldest First', 'Near You', 'Price ( High to Low )', 'Price ( Low to High )'].map(
        (order) => (
          <li
            key={order}
            class="flex items-center justify-between border-b border-line pt-20 pb-10 text-14/20"
          >
            {order}
            {order === 'Near You' && (
              <span class="flex size-20 items-center justify-center rounded-full bg-primary text-15 text-white">
                <CheckIcon aria-label="Chosen" />
              </span>
            )}
          </li>
        ),
      )}
    </ul>
  </div>
)
