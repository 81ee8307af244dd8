import { formatDate } from '@/toolkit/texts/dates'
import DownIcon from '~icons/ic/baseline-arrow-downward'
import UpIcon from '~icons/ic/baseline-arrow-upward'
import SunIcon from '~icons/ic/baseline-wb-sunny'
import { text } from '../language/texts'

/** Shows hard-coded weather. Only the day of the week is real. */
export function WeatherCard() {
  return (
    <section class="mt-10 flex h-110 items-center justify-between gap-10 rounded-10 bg-panel px-20 max-[359px]:px-12 lifted">
      <div class="min-w-0">
        <h2 class="title-medium truncate font-semibold">{text('weather_lbl')}</h2>
        <p class="mt-6 flex items-center gap-10 text-28/34 font-semibold">
          <SunIcon class="text-34 text-[#ffb300]" />
          30.1℃
        </p>
      </div>
      <div class="min-w-0 space-y-2 text-end text-13/18">
        <p class="truncate font-semibold">Crim Lane,Edison,US</p>
        <p class="truncate">{formatDate(new Date(), 'EEEE')}</p>
        <p class="truncate">Sunny</p>
        <p class="flex items-center justify-end gap-2 truncate">
          <UpIcon class="text-14" />
          H:38.1℃
          <DownIcon class="ms-6 text-14" />
          L:25.8℃
        </p>
      </div>
    </section>
  )
}
