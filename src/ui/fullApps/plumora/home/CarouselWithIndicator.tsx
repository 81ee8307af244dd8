import { Pager, useAutoPlay, usePager } from '@/toolkit/controls/Pager'
import { screenSize } from '@/toolkit/device/screen'
import { fastOutSlowIn } from '@/toolkit/motion/curves'
import { homeSliderList } from '../products/products'
import { Picture } from '../shared/pictures'

/** Turns by itself every four seconds, round and round. It starts below the frame's app bar, which lies over it. */
export function CarouselWithIndicator() {
  const pager = usePager(homeSliderList.length, { endless: true })
  // On a tablet the neighbours look in from both sides.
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
