import { useSignal } from '@preact/signals'
import { CountryPicker, Flag } from '@/toolkit/controls/CountryPicker'
import { digits, Field } from '@/toolkit/controls/Field'
import { useNavigation } from '@/toolkit/pages/navigation'
import ArrowIcon from '~icons/ic/baseline-arrow-drop-down'
import { text } from '../language/texts'
import { PrimaryButton, SignInPage } from './SignInPage'
import { VerifyOtp } from './VerifyOtp'

export function RequestOtp() {
  const navigation = useNavigation()
  const dialCode = useSignal('+91')
  const mobile = useSignal('')
  const verifyPhone = () =>
    navigation.push(() => <VerifyOtp countryCode={dialCode.value} mobile={mobile.value} />)
  return (
    <SignInPage title={text('otpVerify_lbl')}>
      <div class="w-full px-10">
        <h2 class="title-large font-semibold">{text('enterMbl_lbl')}</h2>
        <p class="title-small mt-6 opacity-80">{text('receiveDigit_lbl')}</p>
        <div class="mt-30 mb-40 flex h-60 items-center rounded-10 bg-surface">
          <CountryPicker
            initial="IN"
            class="h-55 shrink-0 rounded-10 ps-10"
            dialogClass="h-[calc(100dvh-50px)] bg-surface"
            searchClass="bg-background"
            onChoose={(country) => {
              dialCode.value = country.dialCode
            }}
          >
            {(country) => (
              <span class="title-medium flex items-center">
                <span class="me-4 size-40 overflow-hidden rounded-5">
                  <Flag code={country.code} class="size-full object-cover" />
                </span>
                <ArrowIcon class="text-21 opacity-70" />
                <span class="me-8 ms-2 h-35 w-2 bg-line" />
                <span class="max-w-55 min-w-40 truncate opacity-70">{country.dialCode}</span>
              </span>
            )}
          </CountryPicker>
          <div class="min-w-0 grow">
            <Field
              value={mobile}
              hint="999-999-9999"
              type="tel"
              filter={digits}
              class="h-55 ps-8 pe-10"
              inputClass="title-medium w-full opacity-70 placeholder:text-current"
            />
          </div>
        </div>
        <PrimaryButton onTap={verifyPhone}>{text('reqOtp_lbl')}</PrimaryButton>
      </div>
    </SignInPage>
  )
}
