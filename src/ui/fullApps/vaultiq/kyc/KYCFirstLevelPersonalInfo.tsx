import { useSignal } from '@preact/signals'
import { showDatePicker } from '@/toolkit/controls/DatePicker'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { formatDate } from '@/toolkit/texts/dates'
import InfoIcon from '~icons/ic/outline-info'
import { account } from '../shared/account'
import { GradientButton } from '../shared/buttons'
import { OutlineField } from '../shared/OutlineField'
import { SetAppbar } from '../shared/SetAppbar'
import { KYCFirstLevelBVNVerification } from './KYCFirstLevelBVNVerification'

/** Asks for personal details. It accepts any input, and passes only the mobile number on to the next steps. */
export function KYCFirstLevelPersonalInfo() {
  const navigation = useNavigation()
  const firstName = useSignal('Harbex')
  const lastName = useSignal('Okoro')
  const dateOfBirth = useSignal('26/01/1947')
  const mobile = useSignal(account.mobile)
  const address = useSignal('12 Marina Road, Lagos Island, Lagos')
  const selectDate = async () => {
    const day = await showDatePicker(navigation, {
      first: new Date(1950, 0, 1),
      last: new Date(new Date().getFullYear() + 1, 0, 1),
    })
    if (day) dateOfBirth.value = formatDate(day, 'dd/MM/yyyy')
  }
  return (
    <Screen appBar={<SetAppbar title="KYC Application" />} class="bg-background">
      <div class="scroll-y size-full px-column-20 pt-15 pb-[max(20px,var(--bottom-inset))]">
        <h2 class="title-large font-bold text-primary">Personal Details</h2>
        <p class="body-small">
          To comply with financial regulations, we require every user that wishes to buy coins or create a
          bank account from us to complete our KYC process.
        </p>
        <hr class="my-10 h-1 border-0 bg-on-secondary/50" />
        <p class="body-small flex gap-8 pb-15 font-medium text-balance text-black">
          <InfoIcon class="text-16" />
          Please enter your details just as they stand on your bank account.
        </p>
        <div class="space-y-15">
          <OutlineField value={firstName} label="First Name" hint="First Name" />
          <OutlineField value={lastName} label="Last Name" hint="Last Name" />
          <div class="space-y-5">
            <p class="title-small text-primary-container">Date of Birth</p>
            <button
              type="button"
              aria-label={`Date of Birth: ${dateOfBirth.value}`}
              class="ink outline-box h-46 w-full px-10 text-14 text-black"
              onClick={selectDate}
            >
              {dateOfBirth.value}
            </button>
          </div>
          <OutlineField value={mobile} label="Mobile Number" hint="Mobile Number" type="tel" />
          <OutlineField value={address} label="Address" hint="Address" lines={3} />
          <GradientButton
            onTap={() => navigation.replace(() => <KYCFirstLevelBVNVerification mobile={mobile.peek()} />)}
          >
            Next
          </GradientButton>
        </div>
      </div>
    </Screen>
  )
}
