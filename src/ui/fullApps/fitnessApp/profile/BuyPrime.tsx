import { useSignal } from '@preact/signals'
import { BackButton } from '@/toolkit/controls/BackButton'
import { useNavigation } from '@/toolkit/pages/navigation'
import { RemotePicture } from '@/toolkit/pictures/RemotePicture'
import CheckedIcon from '~icons/ic/baseline-check-circle'
import UncheckedIcon from '~icons/ic/baseline-radio-button-unchecked'
import { CustomRoundedButton } from '../shared/CustomRoundedButton'
import { Page } from '../shared/Page'

const primeList = [
  { month: '1 month', price: '16.99' },
  { month: '6 month', price: '66.99' },
  { month: '12 month', price: '116.99' },
]

/** Selecting a plan only highlights it, and "Subscribe" only closes the page: nothing is bought. */
export function BuyPrime() {
  const navigation = useNavigation()
  const selectedPlan = useSignal('')
  return (
    <Page class="scroll-y border-x-0">
      <BackButton class="absolute start-[calc(10px+var(--start-inset))] top-[calc(15px+var(--top-inset))] z-1" />
      <div class="relative flex min-h-full flex-col overflow-clip bg-linear-to-b from-[#c9bcd2] to-[#d1c5e2] to-40% landscape:flex-row">
        {/* The woman in the picture fills this box. In portrait, the floor below her extends behind the text. */}
        <div class="relative min-h-180 grow basis-0 [container-type:size]">
          <RemotePicture
            file="fitness/premium.webp"
            class="absolute! top-0 left-1/2 aspect-[824/1830] h-[min(263cqh,300cqw)] -translate-x-1/2 mask-x-from-85%"
            errorClass="hidden"
          />
        </div>
        <div class="fades-to-white relative flex flex-col justify-end pt-[2dvh] pb-[calc(4dvh+var(--bottom-inset))] landscape:w-1/2 landscape:justify-center landscape:bg-white landscape:pe-(--end-inset)">
          <div class="mx-auto w-(--form) max-w-full px-20 text-shadow-[0_0_3px_white,0_0_14px_white]">
            <h1 class="text-40/52 font-bold text-primary sideways:text-26/32">Be Premium</h1>
            <p class="text-30/39 font-bold text-primary sideways:text-20/26">Be Premium</p>
            <p class="mb-[2dvh] text-18/25 sideways:text-13/18">
              Enjoy workout access without ads and restrictions
            </p>
            {primeList.map(({ month, price }) => (
              <button
                key={month}
                type="button"
                aria-pressed={selectedPlan.value === month}
                class="ink mt-10 flex h-[max(9dvh,50px)] sideways:mt-5 sideways:h-44 w-full items-center rounded-20 border-2 border-transparent bg-white/20 px-[4vw] text-18 font-bold transition-colors aria-pressed:border-primary aria-pressed:bg-primary/20"
                onClick={() => {
                  selectedPlan.value = month
                }}
              >
                <span class="me-[8vw] text-24 text-primary landscape:me-15">
                  {selectedPlan.value === month ? <CheckedIcon /> : <UncheckedIcon />}
                </span>
                <span class="grow">{month}</span>
                {`$ ${price}/m`}
              </button>
            ))}
          </div>
          <CustomRoundedButton
            title="Subscribe"
            class="mx-auto mt-[4dvh] h-[7dvh] w-[94%] max-w-(--form)"
            boxClass="rounded-40 text-20"
            onTap={() => navigation.pop()}
          />
        </div>
      </div>
    </Page>
  )
}
