import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import FilterIcon from '~icons/ic/baseline-tune'
import { Eth, SellerAvatar } from '../shared/images'
import { sellers } from '../shared/names'
import { SearchBox } from '../shared/SearchBox'
import { TabPage } from '../shared/TabPage'
import { bottomDialogFilter, type Filter } from './bottomDialogFilter'

export function FilterResult() {
  const navigation = useNavigation()
  const filter: Filter = { category: useSignal(0), chain: useSignal(0), period: useSignal(0) }
  return (
    <TabPage
      title="Fllter Results" // sic
      tools={
        <div class="flex gap-10 px-(--side) pt-[4dvh] pb-10">
          <div class="min-w-0 grow">
            <SearchBox />
          </div>
          <button
            type="button"
            aria-label="Filter"
            class="ink flex h-[7dvh] min-h-44 items-center rounded-10 bg-blue px-15 text-24 text-white lifted"
            onClick={() => bottomDialogFilter(navigation, filter)}
          >
            <FilterIcon />
          </button>
        </div>
      }
    >
      <ul class="px-(--side) pt-30">
        {sellers.map((seller) => (
          <li key={seller.handle} class="mb-10 flex items-center gap-10 border-b border-grey/60 pb-10">
            <SellerAvatar {...seller} />
            <div class="min-w-0 grow space-y-5">
              <p class="truncate font-semibold">{seller.handle}</p>
              <p class="text-secondary/60">056 ETH</p>
            </div>
            0.000021
            <Eth />
          </li>
        ))}
      </ul>
    </TabPage>
  )
}
