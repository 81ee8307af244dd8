import { useSignal } from '@preact/signals'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import { showSnackBar } from '@/toolkit/pages/snackBars'
import InfoIcon from '~icons/ic/baseline-info'
import { USCURRENCYSYMBOL } from '../shared/texts'
import { amountProblem, convertAmount, MINIMUM_AMOUNT } from './amounts'
import { CoinPage, Notice } from './CoinPage'
import { type Coin, perfectMoney } from './coins'

export function BuyCoinProcessPage({ coin }: { coin: Coin }) {
  const dollars = useSignal('')
  const naira = useSignal('')
  const receiver = useSignal('')
  const toAccount = coin === perfectMoney
  const check = () => {
    const missing = toAccount ? 'Enter Pefect Money Account ID' : 'Enter Payment Address' // sic
    const problem =
      amountProblem(dollars.peek(), `${coin.name} Buy`) ?? (receiver.peek().trim() ? undefined : missing)
    if (problem) showSnackBar(problem)
  }
  return (
    <CoinPage coin={coin} onOk={check}>
      <div class="space-y-12">
        <CurrencyCard
          value={dollars}
          unit="USD"
          onEdit={(text) => {
            naira.value = convertAmount(text, coin.rate) ?? ''
          }}
        />
        <CurrencyCard value={naira} unit="Naira" readOnly />
      </div>
      <Notice>
        <span class="font-medium text-white">
          {USCURRENCYSYMBOL}
          {MINIMUM_AMOUNT}
        </span>{' '}
        is the minimum purchase allowed.
      </Notice>
      <p class="title-small pt-20 pb-8 font-semibold text-white/60">
        {toAccount ? 'Your Pefect Money Payee Account ID' : 'Payment Address'} {/* sic */}
      </p>
      <Field
        value={receiver}
        hint={`Enter ${toAccount ? 'Perfect Money Account ID' : 'Payment Address'} here`}
        class="flex h-50 items-center rounded-8 bg-primary-container px-12"
        inputClass="text-16 caret-white placeholder:text-12 placeholder:text-white/50"
      />
      {!toAccount && (
        <Notice>
          Enter your wallet address above. Please check that the wallet address you entered is correct, as we
          will not be responsible for funding wrong wallet address .
        </Notice>
      )}
      <Notice icon={InfoIcon}>
        Coins will be automatically sent to you instantly after your payment is successfully confirmed.
      </Notice>
    </CoinPage>
  )
}

const CurrencyCard = ({ unit, ...field }: Omit<FieldProps, 'hint'> & { unit: string }) => (
  <Field
    {...field}
    hint="000000.00"
    label={`Amount in ${unit}`}
    keyboard="decimal"
    class="flex h-52 items-center rounded-8 border border-on-secondary bg-white px-12 text-black"
    trailing={
      <span class="flex h-25 w-70 items-center border-s border-on-secondary ps-12 font-medium tracking-[0.4655px]">
        {unit}
      </span>
    }
  />
)
