import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import StarIcon from '~icons/ic/round-star'
import { RoundBackBar } from '../shared/RoundBackBar'
import { SvgImg } from '../shared/SvgImg'
import { WideButton } from '../shared/WideButton'

/** The feedback form. On a phone in landscape, the text field and the "Submit" button are beside the stars. */
export function FeedbackPage() {
  return (
    <main class="flex size-full flex-col">
      <RoundBackBar>
        <h1 class="section-title">Feedback</h1>
      </RoundBackBar>
      <div class="scroll-y min-h-0 grow px-column-15 pt-25 pb-20 sideways:grid sideways:grid-cols-[320px_1fr] sideways:content-start sideways:items-start sideways:gap-x-30 sideways:px-20 sideways:pt-15 sideways:pb-12">
        <StarRating />
        <h2 class="p-8 pt-18 text-center title-large text-balance text-primary">
          Please share your opinion about Product
        </h2>
        <div class="pt-25 sideways:col-start-2 sideways:row-span-2 sideways:row-start-1 sideways:pt-0">
          <Field
            hint="Write your feedback.."
            lines={10}
            class="rounded-15 p-15 new-inner-decoration"
            inputClass="text-14/21 text-primary placeholder:tracking-[0.5px] placeholder:text-on-secondary sideways:min-h-[6lh]! sideways:not-supports-[field-sizing:content]:h-[6lh]"
          />
        </div>
        <button
          type="button"
          class="sinks mt-20 flex w-1/3 flex-col items-center gap-15 rounded-10 px-8 py-10 text-center body-small text-primary outer-decoration sideways:mx-auto sideways:mt-12 sideways:w-auto sideways:flex-row sideways:py-7 sideways:pe-20"
        >
          <span class="p-15 outer-circular-decoration">
            <SvgImg name="addphoto" />
          </span>
          Add your Photos
        </button>
        <div class="pt-30 sideways:pt-12">
          <WideButton>Submit</WideButton>
        </div>
      </div>
    </main>
  )
}

/** A rating of one to five stars. The selected stars look raised, the others sunken. */
function StarRating() {
  const starRating = useSignal(1)
  return (
    <div class="flex justify-center gap-10" role="radiogroup" aria-label="Rating">
      {[1, 2, 3, 4, 5].map((stars) => (
        // biome-ignore lint/a11y/useSemanticElements: a radio button with a custom look
        <button
          key={stars}
          type="button"
          role="radio"
          aria-checked={stars === starRating.value}
          aria-label={`${stars} of 5 stars`}
          data-given={stars <= starRating.value}
          class="rounded-full p-16 text-24 text-[#fbc02d] new-inner-decoration transition duration-300 data-[given=true]:outer-circular-decoration"
          onClick={() => {
            starRating.value = stars
          }}
        >
          <StarIcon />
        </button>
      ))}
    </div>
  )
}
