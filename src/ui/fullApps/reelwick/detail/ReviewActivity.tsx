import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { RatingBar } from '@/toolkit/controls/RatingBar'
import { Screen } from '@/toolkit/controls/Screen'
import StarIcon from '~icons/ic/baseline-star'
import OutlineIcon from '~icons/ic/baseline-star-border'
import { PageBar } from '../shared/PageBar'
import { YellowButton } from '../shared/YellowButton'

/** A page for writing a review. The button neither sends the review nor clears the form. */
export function ReviewActivity() {
  const rating = useSignal(3)
  const text = useSignal('')
  return (
    <Screen appBar={<PageBar title="Write a review" />}>
      <div class="scroll-y flex size-full flex-col gap-24 border-t border-white/20 px-column-20 py-24">
        <p class="text-center text-15 text-secondary">Your review will be posted publicly.</p>
        <div class="self-center">
          <RatingBar
            rating={rating}
            least={0}
            tapStep={1}
            icon={Star}
            starClass="size-40"
            class="text-white"
            emptyClass={EMPTY}
          />
        </div>
        <Field
          value={text}
          hint="Type Something here..."
          lines={5}
          class="flex rounded-20 bg-white/20 p-18"
          inputClass="max-h-[10lh] text-16/24 placeholder:text-white/60"
        />
        <YellowButton class="shrink-0 rounded-10">Submit</YellowButton>
      </div>
    </Screen>
  )
}

const EMPTY = 'text-white/20'

/** A star of the `RatingBar`. An empty star, recognised by its colour class, is only an outline. */
function Star({ class: className }: { class?: string }) {
  const Icon = className?.includes(EMPTY) ? OutlineIcon : StarIcon
  return <Icon class={className} />
}
