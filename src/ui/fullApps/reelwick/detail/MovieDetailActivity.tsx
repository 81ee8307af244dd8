import { useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import type { Film } from '../movies/films'
import { MoviePicture } from '../movies/MoviePicture'
import { type ListType, movieAt } from '../movies/movies'
import { PageBar } from '../PageBar'
import { Overview } from './Overview'
import { Reviews } from './Reviews'

interface MovieDetailActivityProps extends Film {
  /** Which movie of which list tells all but the name and the picture. */
  index: number
  type: ListType
}

export function MovieDetailActivity({ name, imgurl, index, type }: MovieDetailActivityProps) {
  const tab = useSignal(0)
  return (
    <Screen appBar={<PageBar title={name} />}>
      <div class="flex size-full flex-col">
        <TabStrip
          tabs={['Overview', 'Review']}
          chosen={tab}
          tabClass="flex-1 px-16 py-14 text-center text-15 text-grey aria-selected:text-primary"
        />
        <div class="scroll-y min-h-0 grow">
          <MoviePicture file={imgurl} class="h-250 w-full" />
          {tab.value === 0 ? (
            <Overview name={name} index={index} type={type} />
          ) : (
            <Reviews reviews={movieAt(type, index).reviews} />
          )}
        </div>
      </div>
    </Screen>
  )
}
