import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { IconButton } from '@/toolkit/controls/IconButton'
import { RatingBar } from '@/toolkit/controls/RatingBar'
import ReviewIcon from '~icons/ic/baseline-rate-review'
import SendIcon from '~icons/ic/baseline-send'
import StarIcon from '~icons/ic/baseline-star'
import { Heading } from './productTexts'

const reviews = [{ rating: '4.5', username: 'Maren', date: '18/02/2021', comment: 'tetstetsttetstttetsttet' }] // sic

export function RatingsAndReviews() {
  const rating = useSignal(0)
  return (
    <>
      <Heading>Ratings & Reviews</Heading>
      <ul class="divide-y divide-black/12 px-20">
        {reviews.map((review) => (
          <li key={review.date} class="py-8">
            <p class="flex items-center">
              <span class="flex items-center gap-4 rounded-4 bg-primary p-2 text-white elevation-1">
                <StarIcon class="text-15 text-star" />
                {review.rating}
              </span>
              <span class="grow px-8">{review.username}</span>
              {review.date}
            </p>
            <p class="pt-8">{review.comment}</p>
          </li>
        ))}
      </ul>
      <div class="flex justify-center">
        <RatingBar rating={rating} starClass="size-32 px-8 py-5" />
      </div>
      <WriteReview />
    </>
  )
}

/** A field for a new review. The send button appears as soon as there is text to send, but doesn't send it. */
function WriteReview() {
  const review = useSignal('')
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
      <IconButton label="Send" class={review.value.trim() ? 'text-primary' : 'text-transparent'}>
        <SendIcon class="rtl:-scale-x-100" />
      </IconButton>
    </div>
  )
}
