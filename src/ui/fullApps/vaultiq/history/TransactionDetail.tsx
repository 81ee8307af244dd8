import type { Transaction } from '../shared/transactions'
import { Detail, DetailCards } from './DetailCards'

export function TransactionDetail({ transaction }: { transaction: Transaction }) {
  return (
    <DetailCards
      title="Transaction Details"
      record={transaction}
      amount={transaction.naira_amount || transaction.amount}
      dateLabel="Transaction Date"
    >
      <Detail label="Transaction Type">{transaction.type?.toUpperCase()}</Detail>
      <Detail label="Trade Type">{transaction.trade_type?.toUpperCase()}</Detail>
      <Detail label="Crypto Amount">
        {transaction.crypto_amount} {transaction.crypto_currency_type}
      </Detail>
      <Detail label="Message">
        <span class="font-normal text-on-secondary">{transaction.message}</span>
      </Detail>
    </DetailCards>
  )
}
