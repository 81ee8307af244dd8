import { useSignal } from '@preact/signals'
import { Disclosure } from '@/toolkit/controls/Disclosure'
import { useNavigation } from '@/toolkit/pages/navigation'
import AddIcon from '~icons/ic/baseline-add'
import ForwardIcon from '~icons/ic/sharp-arrow-forward-ios'
import { GradientButton } from '../shared/GradientButton'
import { TitleBar } from '../shared/TitleBar'
import { PaymentSuccessActivityMobile } from './PaymentSuccessActivityMobile'

const methods = [
  'Google Pay',
  'Debit Card',
  'Credit Card',
  'Internet Baking', // sic
  'Pay with UPI',
  'PayTM',
  'PayPal',
]

const cards = [
  { svg: 'assets/images/fullApps/lexora/axis.svg', bank: 'Axis Bank', cardNumber: '**** 4989' },
  { svg: 'assets/images/fullApps/lexora/visa.svg', bank: 'HDFC Bank', cardNumber: '**** 5987' },
]

export function PaymentMethodActivityMobile() {
  const navigation = useNavigation()
  return (
    <main class="flex size-full flex-col">
      <TitleBar title="Payment Methods" />
      <div class="scroll-y min-h-0 grow px-column-20 pb-[calc(20px+var(--bottom-inset))]">
        <div class="space-y-15 pb-40 sideways:pb-20">
          {methods.map((method) =>
            method === 'Credit Card' ? <CreditCard key={method} /> : <Method key={method}>{method}</Method>,
          )}
        </div>
        <GradientButton
          class="h-50 w-full sideways:sticky sideways:bottom-0"
          onPress={() => navigation.push(() => <PaymentSuccessActivityMobile />)}
        >
          BUY NOW
        </GradientButton>
      </div>
    </main>
  )
}

const Method = ({ children }: { children: string }) => (
  <button
    type="button"
    class="ink card flex h-57 w-full items-center justify-between px-16 text-start text-18 text-black"
  >
    {children}
    <ForwardIcon class="text-15 text-[#d4d8de] rtl:-scale-x-100" />
  </button>
)

function CreditCard() {
  const selectedCard = useSignal<number | undefined>(undefined)
  return (
    <Disclosure
      head="Credit Card"
      class="card overflow-hidden"
      headClass="h-57 px-16 text-18 text-black"
      arrowClass="-me-4 text-[#a9aebb]"
    >
      {cards.map(({ svg, bank, cardNumber }, index) => (
        <label
          key={bank}
          class="ink m-10 flex h-56 cursor-pointer items-center justify-between gap-12 rounded-10 px-16 text-14 text-primary shadow-[0_0_0_1px_#d4d8de]"
        >
          <img src={svg} alt="" class="size-32" />
          {bank}
          <span>{cardNumber}</span>
          <input
            type="radio"
            name="card"
            class="size-20 accent-primary"
            aria-label={bank}
            checked={selectedCard.value === index}
            onChange={() => {
              selectedCard.value = index
            }}
          />
        </label>
      ))}
      <button type="button" class="ink m-10 mt-0 flex items-center gap-9 rounded-20 p-5 pe-16 text-14">
        <span class="rounded-20 bg-surface p-5 text-24 text-primary">
          <AddIcon />
        </span>
        Add a new card
      </button>
    </Disclosure>
  )
}
