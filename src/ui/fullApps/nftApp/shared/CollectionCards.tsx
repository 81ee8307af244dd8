import { useNavigation } from '@/toolkit/pages/navigation'
import { AllCategories } from '../market/AllCategories'
import { Artwork } from './images'
import { collectionTitle } from './names'

export function CollectionCards() {
  const navigation = useNavigation()
  return (
    <div class="scroll-x flex gap-20 px-(--side) pt-10 pb-20">
      {[0, 1, 2].map((place) => (
        <button
          key={place}
          type="button"
          class="ink card flex min-h-[27dvh] w-[min(46vw,240px)] shrink-0 flex-col p-10 text-start"
          onClick={() => navigation.push(() => <AllCategories />)}
        >
          <Artwork place={place} class="mb-5 aspect-square w-full rounded-10" />
          <span class="my-auto w-full text-14">
            <span class="block truncate font-semibold">{collectionTitle}</span>
            <span class="block truncate text-on-secondary">Available ART (70)</span>
          </span>
        </button>
      ))}
    </div>
  )
}
