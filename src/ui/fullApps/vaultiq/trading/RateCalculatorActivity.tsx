import { type Signal, useSignal } from '@preact/signals'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import ChosenIcon from '~icons/ic/baseline-radio-button-checked'
import UnchosenIcon from '~icons/ic/baseline-radio-button-unchecked'
import { PlumPage } from '../shared/PlumPage'
import { CURRENCYSYMBOL } from '../shared/texts'
import { convertAmount } from './amounts'

interface Rate {
  id: number
  name: string
  icon: string
  /** The value of one coin in naira. */
  rate: number
  color: string
}

const ratelist: readonly [Rate, ...Rate[]] = [
  { id: 1, name: 'Paxful Bitcoin', icon: 'paxful', rate: 50, color: '#ffa22e' },
  { id: 2, name: 'Perfect Money', icon: 'pm', rate: 60, color: '#972eff' },
  { id: 3, name: 'BTC', icon: 'btc', rate: 70, color: '#2e81ff' },
  { id: 4, name: 'ETH', icon: 'eth', rate: 80, color: '#1eb648' },
  { id: 5, name: 'LTCT', icon: 'dollersymbol', rate: 90, color: '#f95551' },
  { id: 6, name: 'USDT', icon: 'usdt', rate: 100, color: '#ff4b95' },
  { id: 7, name: 'USDT', icon: 'ltc', rate: 40, color: '#854545' }, // sic
]

export function RateCalculatorActivity() {
  const amount = useSignal('')
  const result = useSignal('')
  const selectedrate = useSignal<Rate>(ratelist[0])
  /** Updates the result, unless the amount is an invalid number, such as "1.2.3". */
  const setNairaAmt = () => {
    result.value = convertAmount(amount.peek(), selectedrate.peek().rate) ?? result.peek()
  }
  return (
    <PlumPage title="Rate Calculator" class="flex flex-col text-white sideways:flex-row">
      <div class="scroll-y flex min-h-0 grow flex-col">
        <div class="my-auto px-column-0">
          <p class="px-15 text-end font-bold">Naira</p>
          <p class="truncate px-15 text-end text-28/36 font-bold">
            {CURRENCYSYMBOL} {result.value || '0.0'}
          </p>
          <div class="mx-10 mt-20 mb-40 rounded-15 border border-white/50 px-18 py-5 sideways:mb-20">
            <AmountRow value={amount} hint="Enter Amount" onEdit={setNairaAmt}>
              {selectedrate.value.name}
            </AmountRow>
            <hr class="mx-10 h-1 border-0 bg-white/50" />
            <AmountRow value={result} hint="000000.00" label="Amount in Naira" readOnly>
              Naira
            </AmountRow>
          </div>
        </div>
      </div>
      <RateList
        selected={selectedrate}
        onSelect={(rate) => {
          selectedrate.value = rate
          setNairaAmt()
        }}
      />
    </PlumPage>
  )
}

/** A field for an amount, with the name of its currency after it. */
const AmountRow = ({ children, ...field }: FieldProps & { children: string }) => (
  <Field
    {...field}
    keyboard="decimal"
    class="flex h-56 items-center gap-10"
    inputClass="text-16 font-bold caret-white placeholder:text-white/60"
    trailing={
      <span class="title-medium flex h-28 w-1/3 items-center justify-end border-s border-white text-end leading-[1.2] font-semibold tracking-[0.4655px]">
        {children}
      </span>
    }
  />
)

const RateList = ({ selected, onSelect }: { selected: Signal<Rate>; onSelect: (rate: Rate) => void }) => (
  <div
    role="radiogroup"
    aria-label="Coins"
    class="scroll-y h-[40dvh] shrink-0 rounded-tl-[18px] rounded-tr-[15px] bg-white pb-(--bottom-inset) text-black sideways:-me-(--end-inset) sideways:h-full sideways:w-[calc(50%+var(--end-inset))] sideways:pe-(--end-inset)"
  >
    {ratelist.map((rate) => {
      const chosen = rate === selected.value
      const Icon = chosen ? ChosenIcon : UnchosenIcon
      return (
        <label
          key={rate.id}
          class="ink relative flex min-h-52 cursor-pointer items-center gap-16 px-column-16 text-16"
          style={`--tint:${rate.color}`}
        >
          <input
            type="radio"
            name="rate"
            class="absolute inset-0 opacity-0"
            checked={chosen}
            onChange={() => onSelect(rate)}
          />
          <TintedIcon
            src={`assets/images/fullApps/vaultiq/${rate.icon}.svg`}
            class="size-[8.33vw] max-h-44 max-w-44 text-(--tint)"
          />
          <span class="grow">{rate.name}</span>
          <Icon class={`text-24 ${chosen ? 'text-primary' : 'text-black/54'}`} />
        </label>
      )
    })}
  </div>
)
