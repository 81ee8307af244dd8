import { useSignal } from '@preact/signals'
import { RadioRow } from '@/toolkit/controls/choices'
import { imagePath } from './RoundedImageView'

const choices = [
  { picture: 'google.png', label: 'Google Pay', size: 'size-20' },
  { picture: 'paypal.png', label: 'PayPal', size: 'size-20' },
  { picture: 'card.png', label: '**** **** 6688', size: 'size-50' },
  { picture: 'card.png', label: '**** **** 6688', size: 'size-50' },
]

/** Lets the user select how to pay or how to get a refund. The selection isn't used anywhere else. */
export function PaymentChoices() {
  const selectedPayment = useSignal(0)
  return (
    <div
      class="grid gap-20 pt-20 pb-30 short:gap-12 short:pb-20 sideways:grid-cols-2 sideways:pt-10"
      role="radiogroup"
      aria-label="Payment"
    >
      {choices.map(({ picture, label, size }, value) => (
        <div
          key={value}
          // `RadioRow`'s label covers the whole card, so a tap anywhere on the card selects it. The label's padding
          // moves the radio button into column 3.
          class="relative grid h-90 short:h-70 grid-cols-[1fr_auto_1fr] items-center justify-items-center overflow-hidden rounded-25 bg-white *:[label]:absolute *:[label]:inset-0 *:[label]:flex-row-reverse *:[label]:px-[calc(25%-40px)]"
        >
          <img src={`${imagePath}${picture}`} alt="" class={size} />
          <span class="w-110 text-center whitespace-nowrap">{label}</span>
          <RadioRow name="payment" chosen={selectedPayment} value={value}>
            <span class="sr-only">{label}</span>
          </RadioRow>
        </div>
      ))}
    </div>
  )
}
