import { useNavigation } from '@/toolkit/pages/navigation'
import CalendarIcon from '~icons/ic/outline-calendar-today'
import { InputField, PasswordInput } from '../shared/fields'
import { FormButton, FormPage } from './FormPage'
import { OTPScreen } from './OTPScreen'

export function SalonSignup() {
  const navigation = useNavigation()
  return (
    <FormPage
      title={'Create New\nAccount'}
      subtitle="Please type full information below and we can create your account"
    >
      <div class="flex flex-col gap-20 pt-30 pb-10 sideways:gap-12 sideways:py-0">
        <InputField hint="Full Name" />
        <InputField hint="Email Address" type="email" />
        <PasswordInput hint="Password" />
        <InputField hint="Date of Birth" trailing={<CalendarIcon class="text-24 text-grey" />} />
      </div>
      <FormButton
        class="mt-30 headline-small"
        onPress={() => navigation.push(() => <OTPScreen fromSignup />)}
      >
        Sign Up
      </FormButton>
    </FormPage>
  )
}
