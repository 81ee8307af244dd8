import { useSignal } from '@preact/signals'
import { CheckBox, RadioRow } from '@/toolkit/controls/choices'
import { addDays, formatDate } from '@/toolkit/texts/dates'
import { Card } from './Card'

const paymentMethodList = ['Cash On Delivery', 'PayPal', 'RazorPay', 'PayUMoney', 'PayStack', 'Flutterwave']

export function Payment() {
  return (
    <>
      <Wallet />
      <PreferredDate />
      <PaymentMethod />
    </>
  )
}

function Wallet() {
  const useWalletBalance = useSignal(false)
  return (
    <Card>
      <CheckBox on={useWalletBalance}>
        <span class="order-first grow text-15">
          <span class="block text-primary">Use Wallet Balance</span>
          <span class="block text-black">250.0</span>
        </span>
      </CheckBox>
    </Card>
  )
}

const DAYS = 5

function PreferredDate() {
  const selectedDate = useSignal(0)
  return (
    <Card>
      <h2 class="title-large">Preferred Delivery Date/Time</h2>
      <div class="scroll-x flex h-80 items-center gap-12 px-4">
        {Array.from({ length: DAYS }, (_, index) => (
          <DateCell
            key={index}
            index={index}
            selected={index === selectedDate.value}
            onTap={() => {
              selectedDate.value = index
            }}
          />
        ))}
      </div>
      <hr class="border-black/12" />
    </Card>
  )
}

interface DateCellProps {
  /** Number of days from today. */
  index: number
  selected: boolean
  onTap: () => void
}

function DateCell({ index, selected, onTap }: DateCellProps) {
  const date = addDays(new Date(), index)
  return (
    <button
      type="button"
      aria-pressed={selected}
      class="group ink flex w-56 shrink-0 flex-col items-center rounded-10 border border-primary bg-white py-6 text-black/54 aria-pressed:bg-primary"
      onClick={onTap}
    >
      <span>{formatDate(date, 'EEE')}</span>
      <span class="font-bold text-primary group-aria-pressed:text-white">{formatDate(date, 'dd')}</span>
      <span>{formatDate(date, 'MMM')}</span>
    </button>
  )
}

function PaymentMethod() {
  const selectedMethod = useSignal(0)
  return (
    <Card>
      <h2 class="title-large">Payment Method</h2>
      {paymentMethodList.map((method, index) => (
        <RadioRow key={method} name="payment-method" chosen={selectedMethod} value={index}>
          {method}
        </RadioRow>
      ))}
    </Card>
  )
}
