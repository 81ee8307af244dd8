import { account } from '../shared/account'
import { DetailRow } from '../shared/DetailRow'
import { CURRENCYSYMBOL } from '../shared/texts'

export function BankingBalance() {
  return (
    <p class="title-large text-center font-bold">
      Banking Balance
      <span class="block text-32/40">
        {CURRENCYSYMBOL}
        {account.bankbalance}
      </span>
    </p>
  )
}

/** Details of the bank account that the wallet has created for the user. */
export function BankDetail({ currency }: { currency: string }) {
  return (
    <dl class="title-small space-y-6 text-black">
      <DetailRow name="Account Name">{account.name}</DetailRow>
      <DetailRow name="Account Number">605040302</DetailRow>
      <DetailRow name="Bank Name">SBI</DetailRow>
      <DetailRow name="Currency">{currency}</DetailRow>
    </dl>
  )
}

/** The fees for top-ups and transfers, in the same colours as in the list of transactions. */
export function Fees() {
  return (
    <div class="flex gap-10 text-center text-12 font-bold text-white">
      <p class="flex-1 rounded-8 bg-[#3b83fc] px-4 py-10">TOPUP FEES - {CURRENCYSYMBOL}50</p>
      <p class="flex-1 rounded-8 bg-[#17c69b] px-4 py-10">TRANSFER FEES - {CURRENCYSYMBOL}100</p>
    </div>
  )
}
