import { Pager, usePager } from '@/toolkit/controls/Pager'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import BackIcon from '~icons/ic/round-arrow-back'
import { Card } from '../shared/Card'
import { Chips } from '../shared/Chips'
import { ActionSquare, AppBar, BottomButton, OutlinedButton } from '../shared/DoctorDesignConfig'
import { DoctorIcon, Star } from '../shared/DoctorIcon'
import { type ReviewModel, reviews } from './reviews'

const filters = ['All', '5', '4', '3', '2', '1'] as const

/** Shows the same reviews for every doctor. */
export function DoctorReviewScreen() {
  const navigation = useNavigation()
  const pager = usePager(filters.length, { jumps: true })
  return (
    <Screen
      appBar={
        <div class="bg-white">
          <AppBar
            title="Reviews"
            actions={
              <ActionSquare label="Filter">
                <DoctorIcon name="filter.svg" class="size-20" />
              </ActionSquare>
            }
          />
          <Chips
            chips={filters.map((filter) => (
              <>
                <Star class="size-15" />
                {filter}
              </>
            ))}
            chosen={pager.chosen}
            label="Stars"
            chipClass="rounded-20 border-2"
          />
        </div>
      }
      bottomBar={
        <BottomButton>
          <OutlinedButton onTap={() => navigation.pop()}>
            <BackIcon class="text-20 rtl:-scale-x-100" />
            Back
          </OutlinedButton>
        </BottomButton>
      }
    >
      <Pager pager={pager} class="size-full overflow-hidden" label="Reviews">
        {(page) => (
          <div class="scroll-y size-full px-[6vw]">
            {reviews[filters[page] ?? 'All'].map((review) => (
              <ReviewCard key={review.image} review={review} />
            ))}
          </div>
        )}
      </Pager>
    </Screen>
  )
}

const ReviewCard = ({ review }: { review: ReviewModel }) => (
  <Card class="h-[max(10dvh,84px)] gap-14 px-14">
    <img src={review.image} alt="" class="size-60 rounded-full object-cover" />
    <div class="flex min-w-0 grow flex-col gap-2">
      <span class="truncate font-bold text-black">{review.name}</span>
      <span class="text-12 text-secondary">{review.date}</span>
      <span class="truncate text-on-background">{review.text}</span>
    </div>
    <span class="mt-12 flex h-32 w-46 items-center justify-center gap-3 self-start rounded-10 bg-linear-to-b from-[#548fff] to-primary text-12 text-white">
      <Star class="size-12" />
      {review.rating}
    </span>
  </Card>
)
