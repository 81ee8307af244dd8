import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import SearchIcon from '~icons/ic/baseline-search'
import { PlumPage, PlumSheet } from '../shared/PlumPage'
import { TableRow } from '../shared/TableRow'
import { CURRENCYSYMBOL, setFirstLetterUppercase } from '../shared/texts'
import { banktransactions, statusColor, typeColor } from './bankTransactions'

const COLUMNS = 'grid-cols-[1fr_1fr_2fr_3fr_2fr] text-center'

export function BankingWalletTransactionActivity() {
  // The search text has no effect on the list.
  const search = useSignal('')
  return (
    <PlumPage title="Banking Wallet Transactions">
      <PlumSheet class="bg-white px-10 py-12">
        <Field
          value={search}
          hint="Search"
          leading={<SearchIcon class="text-24 text-primary-container" />}
          class="elevation-2 h-48 rounded-8 bg-[#8be3cd] px-12"
          inputClass="text-16 text-black placeholder:text-primary-container/80"
        />
        <TableRow class={`mt-12 mb-5 min-h-52 text-13 font-bold text-primary ${COLUMNS}`}>
          <span>{CURRENCYSYMBOL}</span>
          <span>Final {CURRENCYSYMBOL}</span>
          <span>Type</span>
          <span>Date</span>
          <span>Status</span>
        </TableRow>
        {banktransactions.map((transaction) => (
          <TableRow key={transaction.created_on} class={`my-8 text-12 text-black ${COLUMNS}`}>
            <span>{transaction.amount}</span>
            <span>{transaction.final_amount}</span>
            <span class="font-bold text-white">
              <span
                class="justify-self-center rounded-4 px-8 py-4"
                style={`background-color:${typeColor(transaction.type)}`}
              >
                {setFirstLetterUppercase(transaction.type)}
              </span>
            </span>
            <span class="px-6 text-balance">{transaction.created_on}</span>
            <span class="font-bold" style={`color:${statusColor(transaction.status)}`}>
              {setFirstLetterUppercase(transaction.status)}
            </span>
          </TableRow>
        ))}
      </PlumSheet>
    </PlumPage>
  )
}
