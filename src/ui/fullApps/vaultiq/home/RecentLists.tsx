import type { ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import { TradeDetail } from '../history/TradeDetail'
import { TransactionDetail } from '../history/TransactionDetail'
import {
  CURRENCYSYMBOL,
  displayDateTimeyearText,
  setFirstLetterUppercase,
  setStatuswithSplit,
  statusColor,
  USCURRENCYSYMBOL,
} from '../shared/texts'
import { transactions } from '../shared/transactions'

const recent = transactions.slice(0, 5)

export function TransactionList() {
  const navigation = useNavigation()
  return (
    <ul class="mx-20 divide-y divide-black/10 overflow-hidden rounded-5 bg-white">
      {recent.map((transaction) => (
        <Row
          key={transaction.id}
          onTap={() => navigation.push(() => <TransactionDetail transaction={transaction} />)}
          caption={setStatuswithSplit(transaction.type)}
          date={transaction.created_on}
        >
          <span class="body-small" style={`color:${statusColor(transaction.status)}`}>
            {setFirstLetterUppercase(transaction.status)}
          </span>
          <span class="title-medium">
            {USCURRENCYSYMBOL}
            {transaction.amount}
          </span>
        </Row>
      ))}
    </ul>
  )
}

export function TradeList() {
  const navigation = useNavigation()
  return (
    <ul class="mx-20 divide-y divide-black/10 overflow-hidden rounded-5 bg-white">
      {recent.map((trade) => (
        <Row
          key={trade.id}
          onTap={() => navigation.push(() => <TradeDetail trade={trade} />)}
          caption={setFirstLetterUppercase(trade.status)}
          date={trade.created_on}
        >
          <span class="body-small text-[#00d285]">{setFirstLetterUppercase(trade.crypto_currency_type)}</span>
          <span class="title-medium flex justify-between">
            <span>
              {CURRENCYSYMBOL}
              {trade.naira_amount}
            </span>
            <span>
              {USCURRENCYSYMBOL}
              {trade.dollar_amount}
            </span>
          </span>
        </Row>
      ))}
    </ul>
  )
}

interface RowProps {
  onTap: () => void
  /** Shown in grey in the last line, before the date. */
  caption: string
  date: string
  children: ComponentChildren
}

const Row = ({ onTap, caption, date, children }: RowProps) => (
  <li>
    <button
      type="button"
      class="ink flex w-full flex-col items-stretch gap-2 px-12 py-10 font-bold"
      onClick={onTap}
    >
      {children}
      <span class="body-small flex justify-between text-deep-grey">
        <span>{caption}</span>
        <span>{displayDateTimeyearText(date)}</span>
      </span>
    </button>
  </li>
)
