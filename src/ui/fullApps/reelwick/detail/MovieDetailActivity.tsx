import { Pager, usePager } from '@/toolkit/controls/Pager'
import { Screen } from '@/toolkit/controls/Screen'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import type { Film } from '../movies/films'
import { type ListType, movieAt } from '../movies/movies'
import { PageBar } from '../shared/PageBar'
import { Picture } from '../shared/pictures'
import { Overview } from './Overview'
import { Reviews } from './Reviews'

interface MovieDetailActivityProps extends Film {
  /** Index, in the list `type`, of the movie whose details are shown with the given `name` and picture. */
  index: number
  type: ListType
}

export function MovieDetailActivity({ name, imgurl, index, type }: MovieDetailActivityProps) {
  const pager = usePager(2)
  return (
    <Screen appBar={<PageBar title={name} />}>
      <div class="scroll-y size-full">
        <TabStrip
          tabs={['Overview', 'Review']}
          chosen={pager.chosen}
          position={pager.position}
          class="sticky top-0 z-1 bg-background"
          tabClass="grow basis-0 py-14 text-center text-15 text-grey transition-colors aria-selected:text-primary"
        />
        <Pager pager={pager} autoHeight>
          {(tab) => (
            <>
              <div class="relative h-[max(250px,min(45vw,60dvh))]">
                <Picture name={imgurl} class="size-full object-[50%_25%]" />
                <span class="absolute inset-x-0 bottom-0 h-90 bg-linear-to-t from-background to-transparent" />
              </div>
              {tab === 0 ? (
                <Overview name={name} index={index} type={type} />
              ) : (
                <Reviews reviews={movieAt(type, index).reviews} />
              )}
            </>
          )}
        </Pager>
      </div>
    </Screen>
  )
}
