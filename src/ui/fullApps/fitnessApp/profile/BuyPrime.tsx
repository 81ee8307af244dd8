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

/** Choosing a plan marks it; nothing is bought. */
export function BuyPrime() {
  const navigation = useNavigation()
  const selectedPlan = useSignal('')
  return (
    <Page class="scroll-y">
      <RemotePicture
        file="fitness/premium.webp"
        class="absolute! inset-0 size-full bg-[#cdc3e0] object-cover object-top"
      />
      <BackButton class="absolute start-10 top-[calc(15px+var(--top-inset))] z-1" />
      <div class="fades-to-white relative flex min-h-full flex-col justify-end pt-[30dvh] pb-[calc(4dvh+var(--bottom-inset))]">
        <div class="mx-auto w-(--form) px-20 text-shadow-[0_0_3px_white,0_0_14px_white]">
          <h1 class="text-40/52 font-bold text-primary">Be Premium</h1>
          <p class="text-30/39 font-bold text-primary">Be Premium</p>
          <p class="mb-[2dvh] text-18/25">Enjoy workout access without ads and restrictions</p>
          {primeList.map(({ month, price }) => (
            <button
              key={month}
              type="button"
              aria-pressed={selectedPlan.value === month}
              class="ink mt-10 flex h-[max(9dvh,50px)] w-full items-center rounded-20 border-2 border-transparent bg-white/20 px-[4vw] text-18 font-bold transition-colors aria-pressed:border-primary aria-pressed:bg-primary/20"
              onClick={() => {
                selectedPlan.value = month
              }}
            >
              <span class="me-[8vw] text-24 text-primary">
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
    </Page>
  )
}
