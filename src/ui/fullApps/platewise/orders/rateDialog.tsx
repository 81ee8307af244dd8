import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { RatingBar } from '@/toolkit/controls/RatingBar'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import ReviewIcon from '~icons/ic/baseline-rate-review'

export const openRateDialog = (navigation: Navigation) =>
  showDialog(navigation, () => <RateDialog />, {
    label: 'Add Your Review',
    class: 'scroll-y bg-white rounded-20 elevation-24',
  })

function RateDialog() {
  const navigation = useNavigation()
  const rating = useSignal(0.5)
  return (
    <div class="p-24 pb-10 text-black">
      <h2 class="title-large text-primary">Add Your Review</h2>
      <p class="pt-16 pb-6 font-bold">Your Ratting</p> {/* sic */}
      <RatingBar rating={rating} least={0.5} tapStep={1} starClass="size-40 px-2" />
      <p class="pt-16 font-bold">Message</p>
      <Field
        hint="Message"
        lines={1}
        class="border-b border-black/20 py-10 focus-within:border-primary"
        leading={<ReviewIcon class="text-22 text-on-secondary" />}
      />
      <div class="flex justify-end gap-8 pt-16 font-bold text-primary">
        <button type="button" class="ink h-44 rounded-8 px-14" onClick={() => navigation.pop()}>
          Cancel
        </button>
        <button type="button" class="ink h-44 rounded-8 px-14" onClick={() => navigation.pop()}>
          Submit
        </button>
      </div>
    </div>
  )
}
