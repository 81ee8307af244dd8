import { useSignal } from '@preact/signals'
import { showDatePicker } from '@/toolkit/controls/DatePicker'
import { DropDown } from '@/toolkit/controls/DropDown'
import { useNavigation } from '@/toolkit/pages/navigation'
import ArrowIcon from '~icons/ic/baseline-arrow-drop-down'
import ForwardIcon from '~icons/ic/baseline-arrow-forward'
import { ActionButton, FormField, FormPage, FormTitle, PasswordField, pill, TickRow } from './FormPage'
import { NewsLetterActivity } from './NewsLetterActivity'

const countryList = ['India', 'USA', 'UK', 'Canada', 'America', 'Dubai', 'Seychelles'] // sic

export function SignUpActivity() {
  const navigation = useNavigation()
  const agreeTerms = useSignal(false)
  return (
    <FormPage class="min-h-[calc(100dvh-100dvh/3.7)]">
      <FormTitle>Sign up</FormTitle>
      <FormField hint="Username" capitals="words" />
      <PasswordField />
      <FormField hint="Email" type="email" />
      <Country />
      <Birthday />
      <TickRow on={agreeTerms}>I agree to all terms</TickRow>
      <ActionButton onTap={() => navigation.push(() => <NewsLetterActivity />)}>
        Sign up
        <ForwardIcon class="rtl:-scale-x-100" />
      </ActionButton>
      <div class="h-[calc(100dvh/35)]" />
    </FormPage>
  )
}

function Country() {
  const selectedCountry = useSignal('India')
  return (
    <DropDown
      hint="Country"
      choices={countryList}
      chosen={selectedCountry}
      class={`ink ${pill} text-grey`}
      menuClass="bg-white rounded-4 elevation-16 text-grey"
    />
  )
}

/** Opens a date picker. The selected day is remembered for the next time it opens, but never shown on the page. */
function Birthday() {
  const navigation = useNavigation()
  const selectedDate = useSignal(new Date())
  const selectDate = async () => {
    const picked = await showDatePicker(navigation, {
      initial: selectedDate.value,
      first: new Date(2015, 0, 1),
      last: new Date(2050, 0, 1),
    })
    if (picked) selectedDate.value = picked
  }
  return (
    <button
      type="button"
      class={`ink flex items-center justify-between ${pill} text-grey`}
      onClick={selectDate}
    >
      Birthday
      <ArrowIcon class="text-24" />
    </button>
  )
}
