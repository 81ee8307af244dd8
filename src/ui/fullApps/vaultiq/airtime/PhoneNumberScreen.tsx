import { useSignal } from '@preact/signals'
import { useForm } from '@/toolkit/controls/form'
import { useNavigation } from '@/toolkit/pages/navigation'
import { account } from '../shared/account'
import { EnDisButton } from '../shared/buttons'
import { validateMobile } from '../shared/checks'
import { OutlineField } from '../shared/OutlineField'
import { SearchableDropdown } from '../shared/SearchableDropdown'
import { AirTimeOperatorList } from './AirTimeOperatorList'
import { AirTimePage } from './AirTimePage'
import { type Country, countries } from './countries'

export function PhoneNumberScreen() {
  const navigation = useNavigation()
  const form = useForm()
  const country = useSignal<Country>(countries[0])
  const mobile = useSignal(account.mobile)
  return (
    <AirTimePage class="px-column-20">
      <h2 class="title-large pb-20 text-primary-container">Set Phone Number</h2>
      <p class="title-small pb-5 text-on-secondary">Country</p>
      <div class="rounded-8 border border-on-secondary ps-12 pe-4">
        <SearchableDropdown
          items={countries}
          value={country.value}
          label="Country"
          onChange={(chosen) => {
            country.value = chosen
          }}
        >
          {({ name, flag }) => (
            <span class="flex items-center gap-14 text-black">
              <img
                src={`assets/images/fullApps/vaultiq/avatar/${flag}`}
                alt=""
                class="size-25 object-contain"
              />
              {name}
            </span>
          )}
        </SearchableDropdown>
      </div>
      <p class="title-small pt-15 pb-5 text-on-secondary">Phone Number</p>
      <OutlineField
        form={form}
        checkOn="button"
        value={mobile}
        hint="Mobile Number"
        type="tel"
        check={validateMobile}
      />
      <div class="pt-25">
        <EnDisButton onPress={() => form.validate() && navigation.push(() => <AirTimeOperatorList />)}>
          Next
        </EnDisButton>
      </div>
    </AirTimePage>
  )
}
