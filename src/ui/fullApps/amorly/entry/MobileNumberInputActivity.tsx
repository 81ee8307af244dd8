import { useSignal } from '@preact/signals'
import { CountryPicker } from '@/toolkit/controls/CountryPicker'
import { digits, Field } from '@/toolkit/controls/Field'
import { useNavigation } from '@/toolkit/pages/navigation'
import DownIcon from '~icons/ic/baseline-arrow-drop-down'
import { Explanation, FormPage, Headline } from '../shared/FormPage'
import { WideButton } from '../shared/WideButton'
import { OtpCodeActivity } from './OtpCodeActivity'

export function MobileNumberInputActivity() {
  const navigation = useNavigation()
  return (
    <FormPage
      head={
        <>
          <div class="my-50 sideways:my-15">
            <Headline>What's your number?</Headline>
          </div>
          <Explanation>
            Please enter your valid phone number. We send you 4 digit code to verify your account.
          </Explanation>
        </>
      }
    >
      <PhoneNumber />
      <WideButton onTap={() => navigation.replace(() => <OtpCodeActivity />)}>Continue</WideButton>
    </FormPage>
  )
}

const line = 'h-56 border-b-2 border-on-background/40 transition-colors'

function PhoneNumber() {
  const number = useSignal('')
  return (
    <div class="mt-50 mb-50 sideways:my-20 flex gap-10 p-20">
      <CountryPicker
        initial="IN"
        class={`w-100 shrink-0 focus-visible:border-primary ${line}`}
        dialogClass="h-[90dvh]"
        searchClass="bg-white font-bold text-on-background"
      >
        {({ dialCode }) => (
          <span class="flex items-center justify-between text-20 font-bold">
            {dialCode}
            <DownIcon class="text-24" />
          </span>
        )}
      </CountryPicker>
      <div class="grow">
        <Field
          value={number}
          hint=""
          label="Phone number"
          type="tel"
          keyboard="numeric"
          filter={digits}
          class={`focus-within:border-primary ${line}`}
          inputClass="h-full w-0 text-20 font-bold"
        />
      </div>
    </div>
  )
}
