import { Pager, type PagerModel, usePager } from '@/toolkit/controls/Pager'
import { linear } from '@/toolkit/motion/curves'
import { useNavigation } from '@/toolkit/pages/navigation'
import BackIcon from '~icons/ic/baseline-arrow-back'
import ForwardIcon from '~icons/ic/baseline-arrow-forward'
import { DetailActivity } from '../places/DetailActivity'
import { firstPictures, type SliderModel, sliderList } from '../places/places'
import { MilkButton } from '../shared/buttons'
import { Picture } from '../shared/pictures'

/**
 * A pager with a picture of each place, half a screen high. The card on top of it shows the name of the current place.
 * Taps and swipes on the card don't reach the pager.
 */
export function DiscoverSlider() {
  const navigation = useNavigation()
  const pager = usePager(sliderList.length)
  return (
    <>
      <Pager pager={pager} class="size-full overflow-hidden bg-on-background" label="Discover">
        {(index) => {
          const place = sliderList[index] as SliderModel
          return (
            <button
              type="button"
              aria-label={place.name}
              data-preload={firstPictures(place)}
              class="block size-full"
              onClick={() => navigation.push(() => <DetailActivity type="slider" index={index} />)}
            >
              <Picture name={place.picture} />
            </button>
          )
        }}
      </Pager>
      <PlaceCard pager={pager} />
    </>
  )
}

function PlaceCard({ pager }: { pager: PagerModel }) {
  const place = sliderList[pager.page.value] as SliderModel
  const turnTo = (page: number) => {
    if (page >= 0 && page < sliderList.length) pager.go(page, 300, linear)
  }
  return (
    <section class="glass-box absolute start-[calc(10px+var(--start-inset))] end-10 bottom-[calc(100dvh/64)] mx-auto flex h-[max(144px,100dvh/5.2)] max-w-600 flex-col justify-evenly rounded-40 ps-20 pe-15 sideways:bottom-70">
      <div>
        <h1 class="truncate text-25/32">{place.name}</h1>
        <p class="truncate text-15/20">{place.location}</p>
      </div>
      <div class="flex items-center gap-10">
        <button
          type="button"
          class="ink me-auto flex h-50 w-[clamp(144px,40vw,220px)] shrink sideways:w-160 items-center justify-center gap-5 rounded-25 bg-primary text-20 text-white"
        >
          Discover
          <ForwardIcon class="text-24 rtl:-scale-x-100" />
        </button>
        <MilkButton label="Previous" onTap={() => turnTo(pager.chosen.value - 1)}>
          <BackIcon class="text-grey rtl:-scale-x-100" />
        </MilkButton>
        <MilkButton label="Next" onTap={() => turnTo(pager.chosen.value + 1)}>
          <ForwardIcon class="text-grey rtl:-scale-x-100" />
        </MilkButton>
      </div>
    </section>
  )
}
