import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import { Explanation, FormPage } from '../shared/FormPage'
import { FieldLabel, InputBox } from '../shared/InputBox'
import { WideButton } from '../shared/WideButton'
import { ChoiceButton } from './ChoiceButton'
import { RegistrationSuccessfulActivity } from './RegistrationSuccessfulActivity'

export function PersonalDetailActivity() {
  const navigation = useNavigation()
  const selectedGender = useSignal('Male')
  const name = useSignal('')
  return (
    <FormPage
      head={
        <>
          <h1 class="my-35 px-20 text-[min(40px,9.7vw)]/48 sideways:my-10 sideways:text-34/40 font-bold tracking-[-0.02em] text-primary">
            Identify yourself
          </h1>
          <Explanation class="text-center">
            Introduce yourself fill out the details so people know about you.
          </Explanation>
          <FieldLabel class="pt-25 pb-10">I am a</FieldLabel>
          <div class="mx-20 flex gap-20">
            <ChoiceButton chosen={selectedGender}>Male</ChoiceButton>
            <ChoiceButton chosen={selectedGender}>Female</ChoiceButton>
          </div>
        </>
      }
    >
      <FieldLabel class="pt-25 pb-10">Birthday</FieldLabel>
      <Birthday />
      <FieldLabel class="pt-25 pb-10">User Name</FieldLabel>
      <InputBox value={name} hint="Add your name here" capitals="words" />
      <div class="mt-60 mb-35 sideways:mt-20 sideways:mb-0">
        <WideButton onTap={() => navigation.replace(() => <RegistrationSuccessfulActivity />)}>
          Continue
        </WideButton>
      </div>
    </FormPage>
  )
}

/** Three text fields for month, day and year, which accept any text. */
function Birthday() {
  const [month, day, year] = [useSignal(''), useSignal(''), useSignal('')]
  return (
    <div class="mx-20 grid grid-cols-[2fr_2fr_3fr] gap-x-15">
      <InputBox value={month} hint="MM" label="Month" keyboard="numeric" class="" />
      <InputBox value={day} hint="DD" label="Day" keyboard="numeric" class="" />
      <InputBox value={year} hint="YYYY" label="Year" keyboard="numeric" class="" />
    </div>
  )
}
