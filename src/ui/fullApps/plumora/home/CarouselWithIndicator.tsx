import { Pager, useAutoPlay, usePager } from '@/toolkit/controls/Pager'
import { screenSize } from '@/toolkit/device/screen'
import { fastOutSlowIn } from '@/toolkit/motion/curves'
import { homeSliderList } from '../products/products'
import { Picture } from '../shared/pictures'

/**
 * A carousel that turns to the next picture every four seconds, in an endless loop. Its top padding keeps the pictures
 * clear of the home page's app bar, which covers the top of the page.
 */
export function CarouselWithIndicator() {
  const pager = usePager(homeSliderList.length, { endless: true })
  // On a tablet, the previous and the next picture are partly in view at the sides.
  const isWide = screenSize.value.width > 640
  useAutoPlay(pager, 4000, 800, fastOutSlowIn)
  return (
    <div class="pt-[max(78.4px,56px+var(--top-inset))]">
      <Pager
        pager={pager}
        fraction={isWide ? 0.6 : 1}
        class={`w-full overflow-hidden ${isWide ? 'aspect-10/3' : 'aspect-2/1'}`}
        label="Offers"
      >
        {(index) => (
          <div class="size-full p-5">
            <Picture name={homeSliderList[index] as string} class="size-full rounded-5" />
          </div>
        )}
      </Pager>
      <div class="flex justify-center gap-4 py-10">
        {homeSliderList.map((slide, index) => (
          <span
            key={slide}
            class={`h-8 rounded-20 ${index === pager.page.value ? 'w-30 bg-primary' : 'w-10 bg-black/10'}`}
          />
        ))}
      </div>
    </div>
  )
}
