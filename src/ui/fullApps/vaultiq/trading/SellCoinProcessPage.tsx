import { useSignal } from '@preact/signals'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import { showSnackBar } from '@/toolkit/pages/snackBars'
import { CURRENCYSYMBOL, USCURRENCYSYMBOL } from '../shared/texts'
import { amountProblem, convertAmount, MINIMUM_AMOUNT } from './amounts'
import { CoinPage, Notice } from './CoinPage'
import { type Coin, paxfulBitcoin } from './coins'

export function SellCoinProcessPage({ coin }: { coin: Coin }) {
  const dollars = useSignal('')
  const naira = useSignal(convertAmount('', coin.rate) ?? '')
  const check = () => {
    const problem = amountProblem(dollars.peek(), `${coin.name} Sell`)
    if (problem) showSnackBar(problem)
  }
  return (
    <CoinPage coin={coin} onOk={check}>
      <div class="space-y-15">
        <AmountField
          value={dollars}
          hint="$ 000000.00"
          label="Amount in USD"
          symbol="$"
          onEdit={(text) => {
            naira.value = convertAmount(text, coin.rate) ?? ''
          }}
        />
        <AmountField
          value={naira}
          hint={`${CURRENCYSYMBOL} 000000.00`}
          label="Amount in Naira"
          symbol="₦"
          readOnly
          fillClass="bg-primary-container"
        />
      </div>
      <Notice>
        <span class="font-medium text-white">
          {USCURRENCYSYMBOL}
          {MINIMUM_AMOUNT}
        </span>{' '}
        is the minimum trade amount accepted. The bank account on your profile will be credited automatically!
      </Notice>
      {coin === paxfulBitcoin && (
        <Notice>
          You will be redirected to your Paxful wallet to complete this trade. Once you are on the site, make
          sure that you are logged in and click the "send bitcoin now" button. You will then be redirected
          back here, and your bank account will be credited instantly.
        </Notice>
      )}
    </CoinPage>
  )
}

/** A field with a large, centred amount. The currency symbol appears once there is an amount. */
const AmountField = ({
  symbol,
  fillClass = '',
  ...field
}: FieldProps & { symbol: string; fillClass?: string }) => (
  <Field
    {...field}
    keyboard="decimal"
    leading={<span class="w-20 text-20 font-bold">{field.value?.value && symbol}</span>}
    trailing={<span class="w-20" />}
    class={`flex h-60 items-center rounded-8 border border-primary-container px-12 ${fillClass}`}
    inputClass="text-center text-22 font-bold caret-white placeholder:text-16 placeholder:text-white/50"
  />
)
