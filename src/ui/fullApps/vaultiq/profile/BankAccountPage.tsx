import { useSignal } from '@preact/signals'
import { account } from '../shared/account'
import { type Bank, banks } from '../shared/banks'
import { SearchableDropdown } from '../shared/SearchableDropdown'
import { CardField, LabelledCard } from './LabelledCard'
import { SettingsPage } from './SettingsPage'

/** Settings for the bank account that receives the money from sold coins. */
export function BankAccountPage() {
  const bank = useSignal<Bank>(banks[0])
  const accountName = useSignal(account.name)
  const accountNumber = useSignal('204518736')
  return (
    <SettingsPage>
      <div class="space-y-15 ps-8">
        <LabelledCard label="Bank Name: ">
          <SearchableDropdown
            items={banks}
            value={bank.value}
            label="Bank Name"
            onChange={(chosen) => {
              bank.value = chosen
            }}
          >
            {({ name }) => <span class="font-bold">{name}</span>}
          </SearchableDropdown>
        </LabelledCard>
        <CardField value={accountName} label="Account Name" />
        <CardField value={accountNumber} label="Account Number" keyboard="numeric" />
      </div>
    </SettingsPage>
  )
}
