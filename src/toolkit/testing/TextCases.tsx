import { useSignal } from '@preact/signals'
import { LongText } from '@/toolkit/controls/LongText'
import { CaseButton, Cases } from './Cases'

const story =
  'The baker gets up at three, when the street still sleeps, and lights the oven first. While it warms, the dough that rested overnight is weighed, folded and shaped by hand. By five the first loaves stand on the sill, and the first neighbour, who says that the smell has woken her, buys one before the door is open.'

export function TextCases() {
  const isNarrow = useSignal(false)
  return (
    <Cases>
      <CaseButton onTap={() => (isNarrow.value = !isNarrow.value)}>Other width</CaseButton>
      <section aria-label="Story" class={isNarrow.value ? 'w-200' : ''}>
        <LongText lines={3} more=" ...Read more" less=" Read less" class="text-16/24">
          {story}
        </LongText>
      </section>
      <section aria-label="Note">
        <LongText lines={3} more=" ...Read more" less=" Read less">
          Closed on Mondays.
        </LongText>
      </section>
      <section aria-label="Letter">
        <LongText lines={2} more="Show all" less="Show less" below moreClass="self-end text-error">
          {story}
        </LongText>
      </section>
    </Cases>
  )
}
