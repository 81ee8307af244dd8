import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { IconButton } from '@/toolkit/controls/IconButton'
import { RatingBar } from '@/toolkit/controls/RatingBar'
import { dateText } from '@/toolkit/texts/dates'
import ReviewIcon from '~icons/ic/baseline-rate-review'
import SendIcon from '~icons/ic/baseline-send'
import StarIcon from '~icons/ic/baseline-star'
import { Heading } from './productTexts'

interface Review {
  /** 0 for none. */
  rating: number
  username: string
  date: string
  comment: string
}

const firstReviews: readonly Review[] = [
  { rating: 4.5, username: 'Maren', date: '18/02/2021', comment: 'tetstetsttetstttetsttet' }, // sic
]

/** What the user writes stays here until the page is left. */
export function RatingsAndReviews() {
  const reviews = useSignal(firstReviews)
  const rating = useSignal(0)
  const send = (comment: string) => {
    const date = dateText(new Date(), 'dd/MM/yyyy')
    reviews.value = [...reviews.value, { rating: rating.value, username: 'Corwin', date, comment }]
    rating.value = 0
  }
  return (
    <>
      <Heading>Ratings & Reviews</Heading>
      <ul class="divide-y divide-black/12 px-20">
        {reviews.value.map((review, place) => (
          <li key={place} class="py-8">
            <p class="flex items-center gap-8">
              {review.rating > 0 && (
                <span class="flex items-center gap-4 rounded-4 bg-primary p-2 text-white elevation-1">
                  <StarIcon class="text-15 text-star" />
                  {review.rating}
                </span>
              )}
              <span class="grow">{review.username}</span>
              {review.date}
            </p>
            <p class="pt-8">{review.comment}</p>
          </li>
        ))}
      </ul>
      <div class="flex justify-center">
        <RatingBar rating={rating} starClass="size-32 px-8 py-5" />
      </div>
      <WriteReview onSend={send} />
    </>
  )
}

/** The send button shows as soon as there is something to send. */
function WriteReview({ onSend }: { onSend: (comment: string) => void }) {
  const review = useSignal('')
  const comment = review.value.trim()
  const send = () => {
    if (!comment) return
    onSend(comment)
    review.value = ''
  }
  return (
    <div class="flex items-center pe-8">
      <div class="grow">
        <Field
          value={review}
          hint="Write your review.."
          class="px-20 py-15"
          inputClass="text-16 placeholder:text-primary"
          leading={<ReviewIcon class="text-24 text-primary" />}
        />
      </div>
      <IconButton label="Send" class={comment ? 'text-primary' : 'text-transparent'} onTap={send}>
        <SendIcon class="rtl:-scale-x-100" />
      </IconButton>
    </div>
  )
}
