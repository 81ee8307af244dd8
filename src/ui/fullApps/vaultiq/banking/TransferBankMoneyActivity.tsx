import { useSignal } from '@preact/signals'
import { type Bank, banks } from '../shared/banks'
import { GradientButton } from '../shared/buttons'
import { OutlineField } from '../shared/OutlineField'
import { PlumPage } from '../shared/PlumPage'
import { SearchableDropdown } from '../shared/SearchableDropdown'
import { BankDetail, BankingBalance, Fees } from './BankDetail'
import { PinLabel } from './PinLabel'

export function TransferBankMoneyActivity() {
  return (
    <PlumPage title="Transfer Money" top={56}>
      <div class="scroll-y edge-to-edge flex h-full flex-col rounded-t-18 pt-20">
        <div class="pb-20 text-white">
          <BankingBalance />
        </div>
        <div class="grow space-y-20 rounded-t-18 bg-white px-column-20 pt-20 pb-[max(20px,var(--bottom-inset))]">
          <h2 class="title-medium mb-10 font-bold text-primary-container">
            Your Unique Bank Account Details
          </h2>
          <BankDetail currency="Naira" />
          <hr class="h-1 border-0 bg-black/12" />
          <h2 class="title-medium mb-5 font-bold text-primary">Transfer Funds to Any Bank Account</h2>
          <p class="body-small font-bold text-black/54">
            {/* "recieve": sic */}
            With your banking balance, you can send and recieve money from any bank in Nigeria. Please fill in
            the below form to transfer funds instantly. Please fill all the details correctly.
          </p>
          <Fees />
          <hr class="h-1 border-0 bg-black/12" />
          <TransferForm />
        </div>
      </div>
    </PlumPage>
  )
}

function TransferForm() {
  const bank = useSignal<Bank>(banks[0])
  const accountNumber = useSignal('')
  const accountName = useSignal('')
  const transactionPin = useSignal('')
  const password = useSignal('')
  const amount = useSignal('')
  return (
    <div class="space-y-15">
      <div class="space-y-5">
        <p class="title-small text-primary-container">Bank Name</p>
        <div class="rounded-8 border border-primary-container ps-12 pe-4">
          <SearchableDropdown
            items={banks}
            value={bank.value}
            label="Bank Name"
            onChange={(chosen) => {
              bank.value = chosen
            }}
          >
            {({ name }) => name}
          </SearchableDropdown>
        </div>
      </div>
      <OutlineField value={accountNumber} label="Account Number" hint="Account Number" />
      <OutlineField value={accountName} label="Account Name" hint="Account Name" />
      <div class="space-y-5">
        <PinLabel class="title-small text-primary-container" />
        <OutlineField value={transactionPin} hint="Transaction Pin" passwordChar="*" />
      </div>
      <OutlineField value={password} label="Password" hint="Password" passwordChar="*" />
      <OutlineField
        value={amount}
        label="Transfer Amount"
        hint="0000.00"
        keyboard="decimal"
        trailing={
          <span class="title-small border-s border-on-secondary px-12 text-primary-container">Naira</span>
        }
      />
      <GradientButton class="mt-10">Transfer Now</GradientButton>
    </div>
  )
}
