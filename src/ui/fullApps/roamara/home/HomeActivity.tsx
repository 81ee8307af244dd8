import { useNavigation } from '@/toolkit/pages/navigation'
import ForwardIcon from '~icons/ic/baseline-arrow-forward-ios'
import { DetailActivity } from '../places/DetailActivity'
import { type CategoryModel, categoryList, firstPictures } from '../places/places'
import { TopTrips } from '../places/TopTripCard'
import { PicturePage } from '../shared/PicturePage'
import { Picture } from '../shared/pictures'
import { DiscoverSlider } from './DiscoverSlider'
import { MenuAndNotifications } from './MenuAndNotifications'

export function HomeActivity() {
  return (
    <PicturePage bar={<MenuAndNotifications />} picture={<DiscoverSlider />}>
      <header class="flex items-center justify-between px-20 pt-15">
        <h2 class="text-20/26 font-bold">Top trips</h2>
        <button type="button" class="ink -mx-8 flex items-center gap-4 rounded-10 p-8 text-16 text-[#616161]">
          Explore
          <ForwardIcon class="text-15 text-primary rtl:-scale-x-100" />
        </button>
      </header>
      <TopTrips />
      <h2 class="px-20 pt-20 pb-10 text-20/26 font-bold">Category</h2>
      <div class="grid grid-cols-[repeat(auto-fill,minmax(min(100%,340px),1fr))] gap-10 px-15 pb-[calc(100px+var(--bottom-inset))]">
        {categoryList.map((category, index) => (
          <CategoryCard key={category.name} category={category} index={index} />
        ))}
      </div>
    </PicturePage>
  )
}

function CategoryCard({ category, index }: { category: CategoryModel; index: number }) {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      data-preload={firstPictures(category)}
      class="ink relative block h-200 w-full rounded-30"
      onClick={() => navigation.push(() => <DetailActivity type="category" index={index} />)}
    >
      <Picture name={category.picture} />
      <span class="glass-box absolute start-20 bottom-20 flex h-50 w-[clamp(190px,100vw/1.9,220px)] items-center gap-12 rounded-40 px-10 text-18">
        <Picture name={category.small} class="h-34 w-1/3 rounded-20" />
        {category.name}
      </span>
    </button>
  )
}
