import { Pager, useAutoPlay, usePager } from '@/toolkit/controls/Pager'
import { fastOutSlowIn } from '@/toolkit/motion/curves'
import { type GalleryImage, homeSliderList } from '../products/products'
import { ShopPicture } from '../ShopPicture'

/** Turns by itself every four seconds, round and round. It starts below the frame's app bar, which lies over it. */
export function CarouselWithIndicator() {
  const pager = usePager(homeSliderList.length, { endless: true })
  useAutoPlay(pager, 4000, 800, fastOutSlowIn)
  return (
    <div class="pt-[max(78.4px,56px+var(--top-inset))]">
      <Pager pager={pager} class="aspect-2/1 w-full overflow-hidden" label="Offers">
        {(index) => (
          <div class="size-full p-5">
            <ShopPicture image={homeSliderList[index] as GalleryImage} class="size-full rounded-5" />
          </div>
        )}
      </Pager>
      <div class="flex justify-center gap-4 py-10">
        {homeSliderList.map((slide, index) => (
          <span
            key={slide.img}
            class={`h-8 rounded-20 ${index === pager.page.value ? 'w-30 bg-primary' : 'w-10 bg-black/10'}`}
          />
        ))}
      </div>
    </div>
  )
}
