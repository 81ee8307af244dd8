import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import { holds } from '@/toolkit/texts/holds'
import ChartIcon from '~icons/ic/baseline-show-chart'
import { TopSellerDetails } from '../auction/TopSellerDetails'
import { Artwork } from '../shared/images'
import { MarketPage } from '../shared/MarketPage'
import { collectionTitle, person } from '../shared/names'
import { SearchBox } from '../shared/SearchBox'

const pieces = Array.from({ length: 7 }, (_, place) => ({ title: `${collectionTitle} #${place + 6}`, place }))

/** `text` is what has been searched for. */
export function AllCategories({ text = '' }: { text?: string }) {
  const typed = useSignal(text)
  const found = pieces.filter(({ title }) => holds(title, typed.value.trim()))
  return (
    <MarketPage
      title="All Categories"
      tools={
        <div class="px-(--side) pt-[4dvh] pb-10">
          <SearchBox text={typed} />
        </div>
      }
    >
      <ul class="space-y-20 px-(--side) pt-[4dvh] pb-20">
        {found.map((piece) => (
          <li key={piece.place}>
            <PieceCard {...piece} />
          </li>
        ))}
      </ul>
      {!found.length && <p class="text-center text-on-secondary">Nothing found</p>}
    </MarketPage>
  )
}

function PieceCard({ title, place }: { title: string; place: number }) {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      class="ink card flex min-h-[13dvh] w-full gap-10 p-10 text-start"
      onClick={() => navigation.push(() => <TopSellerDetails title={title} place={place} />)}
    >
      <Artwork place={place} class="size-90 shrink-0 rounded-10" />
      <span class="flex min-w-0 grow flex-col self-stretch">
        <span class="flex items-center text-14 font-semibold">
          <span class="truncate">{title}</span>
          <ChartIcon class="ms-auto me-5 text-18" />
          2.1
        </span>
        <span class="text-14 text-on-secondary">{person}</span>
        <span class="mt-auto flex items-center justify-between">
          <span class="text-14 text-[#d32f2f]">08 :36 :57 Left</span>
          <span class="rounded-5 bg-blue px-10 py-5 text-white">Bid now</span>
        </span>
      </span>
    </button>
  )
}
