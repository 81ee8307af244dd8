import { Pager, usePager } from '@/toolkit/controls/Pager'
import { Stars } from '@/toolkit/controls/RatingBar'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import { loremIpsum, type ReviewModel } from './places'
import { TopTrips } from './TopTripCard'

const REVIEWS = 1

/** The tabs at the bottom of a place's page. The reviews are as tall as the screen, minus the top bar and the tabs. */
export function DetailTabs({ reviews }: { reviews: readonly ReviewModel[] }) {
  const pager = usePager(3)
  const height =
    pager.chosen.value === REVIEWS
      ? 'h-[calc(100dvh-var(--bar)-58px-var(--bottom-inset))]'
      : 'h-[max(100dvh/2.7,300px)]'
  return (
    <section class="-me-(--end-inset) mt-15 rounded-t-40 bg-grey/20 pe-(--end-inset) pt-10 pb-(--bottom-inset)">
      <div class="relative">
        <span class="absolute inset-x-[calc(100dvh/24)] bottom-0 h-2 bg-grey/50" />
        <TabStrip
          tabs={['Specs', 'Reviews', 'Related']}
          chosen={pager.chosen}
          position={pager.position}
          class="mx-auto w-fit max-w-full text-18"
          tabClass="px-10 py-12 min-[400px]:px-18 text-grey aria-selected:text-on-background"
          lineClass="h-2 bg-white"
        />
      </div>
      <Pager pager={pager} class={`overflow-hidden ${height}`} label="About the place">
        {(tab) => [<Specs />, <Reviews reviews={reviews} />, <Related />][tab]}
      </Pager>
    </section>
  )
}

const Specs = () => <p class="scroll-y size-full px-column-20 py-15 text-15/21">{loremIpsum}</p>

const Reviews = ({ reviews }: { reviews: readonly ReviewModel[] }) => (
  <div class="scroll-y size-full px-column-20 py-15">
    <div class="flex items-start justify-between">
      <h2 class="text-25/32">Reviews</h2>
      <Rating rating="5.0" />
    </div>
    {reviews.map((review, index) => (
      <article key={index} class="milk mt-20 rounded-40 px-20 py-18">
        <div class="flex items-start justify-between gap-10">
          <h3 class="text-18/24 font-bold">{review.name}</h3>
          <Rating rating={review.score} />
        </div>
        <p class="pt-4 text-15/21 text-on-secondary">{review.text}</p>
      </article>
    ))}
  </div>
)

const Rating = ({ rating }: { rating: string }) => (
  <span class="px-5 pt-5">
    <Stars rating={Number(rating)} starClass="size-14" />
  </span>
)

const Related = () => (
  <div class="flex size-full items-center">
    <div class="min-w-0 grow">
      <TopTrips />
    </div>
  </div>
)
