import { type Signal, useSignal } from '@preact/signals'
import { Flag } from '@/toolkit/controls/CountryPicker'
import { Field } from '@/toolkit/controls/Field'
import { useNavigation } from '@/toolkit/pages/navigation'
import EmailIcon from '~icons/ic/outline-email'
import { CommonAppBar } from '../shared/CommonAppBar'
import { Brand, EntryPage, FieldBox, PrimaryButton } from './formRows'
import { PhoneVerification } from './PhoneVerification'

const tabs = ['E-mail', 'Mobile Number']

export function ForgetPassword() {
  const navigation = useNavigation()
  const selectedTab = useSignal(0)
  return (
    <EntryPage>
      <div class="text-center">
        <CommonAppBar />
        <Brand />
        <h1 class="mt-[3dvh] text-24 font-bold">Forgot Password</h1>
        <p class="mt-[3dvh] text-secondary/40">
          Enter your email or phone number, we will <br />
          send you verification code
        </p>
      </div>
      <div>
        <Tabs selectedTab={selectedTab} />
        <div class="mt-[9dvh]">
          {selectedTab.value === 0 ? <FieldBox hint="E-mail" leading={<EmailIcon />} /> : <PhoneNumber />}
        </div>
        <div class="mt-[28dvh] sideways:mt-[9dvh]">
          <PrimaryButton onTap={() => navigation.push(() => <PhoneVerification />)}>Send code</PrimaryButton>
        </div>
      </div>
    </EntryPage>
  )
}

const Tabs = ({ selectedTab }: { selectedTab: Signal<number> }) => (
  <div class="mx-20 mt-[5dvh] flex h-(--control) justify-center rounded-12 bg-on-primary">
    {tabs.map((label, index) => (
      <button
        key={label}
        type="button"
        aria-pressed={index === selectedTab.value}
        class="ink m-8 w-[calc(var(--phone)*0.3)] rounded-12 text-center text-12 transition-colors aria-pressed:bg-[#1d2032]"
        onClick={() => {
          selectedTab.value = index
        }}
      >
        {label}
      </button>
    ))}
  </div>
)

/** A field for a phone number. The country code is display only: it can't be changed. */
const PhoneNumber = () => (
  <Field
    hint="+91 999-999-999"
    type="tel"
    keyboard="numeric"
    class="h-(--control) justify-center gap-10 rounded-12 border border-primary/50 px-20"
    inputClass="h-full text-16 placeholder:text-secondary/60"
    leading={
      <span class="flex items-center gap-8 text-16 text-error">
        <Flag code="IN" />
        +91
      </span>
    }
  />
)
