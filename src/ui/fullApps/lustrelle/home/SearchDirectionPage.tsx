import { Field } from '@/toolkit/controls/Field'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import ClearIcon from '~icons/ic/baseline-close'
import { ADDRESS } from '../shared/DataConfig'
import { Picture } from '../shared/pictures'
import { RoundButton } from '../shared/RoundBackBar'
import { SvgImg } from '../shared/SvgImg'

/** The "Nearby" tab: a city map and the card of one salon. The map is a picture, so it can't be moved. */
export function SearchDirectionPage() {
  useStatusBar('dark', '--background')
  return (
    <main class="relative size-full">
      <Picture name="map" alt="Map" class="edge-to-edge h-full" />
      <SearchField />
      <div class="absolute inset-x-0 bottom-10 px-column-20">
        <RoundButton label="Directions" icon="direction" class="ms-auto mb-15 block bg-primary" />
        <div class="flex justify-between pb-20">
          <RoundButton label="Steps" icon="steps" />
          <RoundButton label="My place" icon="location02" />
        </div>
        <SalonOnTheWay />
      </div>
    </main>
  )
}

const SearchField = () => (
  <div class="absolute start-25 end-60 top-[min(56px,8dvh)] max-w-440">
    <Field
      hint="Search"
      keyboard="email"
      class="h-50 rounded-25 bg-background px-15 outer-decoration"
      inputClass="text-14 text-primary placeholder:tracking-[0.5px] placeholder:text-on-secondary"
      leading={<SvgImg name="Location000002" />}
      trailing={<ClearIcon class="text-22 text-grey" />}
    />
  </div>
)

const SalonOnTheWay = () => (
  <article class="flex h-130 rounded-10 bg-background tracking-[0.5px] outer-decoration-service">
    <Picture name="shop_10" class="h-full w-[min(150px,33vw)] shrink-0 rounded-s-10" />
    <div class="flex min-w-0 grow flex-col justify-center gap-5 px-10">
      <p class="body-small text-secondary">Hair. Facial</p>
      <h2 class="title-medium font-bold text-primary">Mounrich Spa Services</h2>
      <p class="truncate body-medium text-grey">{ADDRESS}</p>
      <div class="flex items-center gap-5 body-medium whitespace-nowrap text-black">
        <SvgImg name="rating" class="size-18" />
        4.8 (2.7k)
        <SvgImg name="discount" class="ms-auto size-18" />
        -58%
      </div>
    </div>
  </article>
)
