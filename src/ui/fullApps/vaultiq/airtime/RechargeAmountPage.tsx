import { type Signal, useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { keyboardHeight } from '@/toolkit/device/screen'
import { formatDecimal } from '@/toolkit/texts/numbers'
import { EnDisButton } from '../shared/buttons'
import { CURRENCYSYMBOL } from '../shared/texts'
import { AirTimePage } from './AirTimePage'
import { type Operator, SYMBOL } from './operators'
import { nairaFor, pointsFor, RATE } from './points'

export function RechargeAmountPage({ operator }: { operator: Operator }) {
  const points = useSignal('')
  const naira = useSignal('')
  const SetAirTimePoint = () => {
    points.value = pointsFor(naira.value) ?? points.value
  }
  return (
    <AirTimePage
      class="px-column-20 sideways:px-40"
      bottom={<Amounts points={points} naira={naira} onNairaEdit={SetAirTimePoint} />}
    >
      <div class="flex flex-col items-center gap-6 pt-10 text-center text-14 font-bold text-black/70">
        <img src={`assets/images/fullApps/vaultiq/${operator.logo}`} alt="" class="size-80" />
        {operator.name}
      </div>
      <FixedAmounts
        amounts={operator.fixedAmounts}
        onSelect={(amount) => {
          naira.value = String(amount)
          SetAirTimePoint()
        }}
      />
    </AirTimePage>
  )
}

interface FixedAmountsProps {
  amounts: readonly number[]
  onSelect: (amount: number) => void
}

function FixedAmounts({ amounts, onSelect }: FixedAmountsProps) {
  /** The amount that was tapped last. It stays selected even if the user then types another amount. */
  const selected = useSignal<number | undefined>(undefined)
  if (amounts.length === 0) return null
  return (
    <>
      <h2 class="title-large py-10 font-bold text-primary-container">Select Recharge Amount</h2>
      <div class="flex flex-wrap gap-8 pb-10">
        {amounts.map((amount) => (
          <button
            key={amount}
            type="button"
            aria-pressed={selected.value === amount}
            class="ink min-h-36 rounded-8 border border-on-secondary bg-white px-12 text-black transition-colors aria-pressed:bg-on-secondary/50"
            onClick={() => {
              selected.value = amount
              onSelect(amount)
            }}
          >
            {SYMBOL}
            {amount}
          </button>
        ))}
      </div>
    </>
  )
}

interface AmountsProps {
  points: Signal<string>
  naira: Signal<string>
  /** Called when the user edits the naira amount. */
  onNairaEdit: () => void
}

/** The amount in points and in naira: editing one updates the other. On a phone in landscape, they are side by side. */
const Amounts = ({ points, naira, onNairaEdit }: AmountsProps) => (
  <div class="grid grow sideways:grid-cols-[minmax(0,1fr)_minmax(0,1fr)_auto] sideways:gap-x-20">
    <p class="title-medium pb-5 font-bold text-primary-container sideways:col-start-3 sideways:pb-0">
      1 Airtime Point = {CURRENCYSYMBOL}
      {formatDecimal(RATE)}
    </p>
    <AmountField
      value={points}
      label="Airtime Points"
      symbol="*"
      onEdit={() => {
        naira.value = nairaFor(points.value) ?? naira.value
      }}
    />
    <AmountField value={naira} label="Naira Amount" symbol={CURRENCYSYMBOL} onEdit={onNairaEdit} />
    {/* Hidden while the on-screen keyboard is open, which leaves only enough space for the fields. */}
    {!keyboardHeight.value && (
      <EnDisButton class="mt-20 justify-self-center text-white sideways:mt-0" onPress={() => {}}>
        Submit
      </EnDisButton>
    )}
  </div>
)

interface AmountFieldProps {
  value: Signal<string>
  label: string
  /** The symbol shown before the amount. */
  symbol: string
  onEdit: () => void
}

const AmountField = ({ value, label, symbol, onEdit }: AmountFieldProps) => (
  <div class="pb-10 sideways:row-span-2 sideways:row-start-1">
    <p class="title-small pb-5 font-bold text-on-secondary">{label}</p>
    <Field
      value={value}
      label={label}
      hint="000000.00"
      keyboard="decimal"
      class="h-50 gap-12 overflow-hidden rounded-8 border border-on-secondary focus-within:border-primary"
      inputClass="text-16 text-black placeholder:text-on-secondary"
      leading={
        <span class="flex h-full w-44 items-center justify-center border-e border-on-secondary bg-[#eeeeee] text-20 font-bold text-on-secondary">
          {symbol}
        </span>
      }
      onEdit={onEdit}
    />
  </div>
)
