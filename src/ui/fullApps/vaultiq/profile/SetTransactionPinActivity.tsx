import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { GradientButton } from '../shared/buttons'
import { PlumPage, PlumSheet } from '../shared/PlumPage'

/** A form for a new transaction PIN. It accepts any input, but sets no PIN. */
export function SetTransactionPinActivity() {
  return (
    <PlumPage
      title="Transaction Pin"
      bottomBar={
        <div class="bg-white px-column-15 pt-10 pb-[calc(15px+var(--bottom-inset))]">
          <GradientButton>Submit</GradientButton>
        </div>
      }
    >
      <PlumSheet class="bg-white px-column-20 py-20">
        <p class="body-small font-bold text-primary-container">
          Transaction Pin is used to secure your Bank Account Changes , Banking Transfers and Withdrawal
          Requests.Use Numbers,Characters and Special Characters and Never Share your Transaction Pin with
          anyone.
        </p>
        <Secret label="Transaction Pin" />
        <Secret label="Password" />
      </PlumSheet>
    </PlumPage>
  )
}

function Secret({ label }: { label: string }) {
  const value = useSignal('')
  return (
    <div class="space-y-5 pt-20">
      <p class="title-small text-primary-container">{label}</p>
      <Field
        value={value}
        hint={label}
        passwordChar="•"
        class="flex h-50 items-center rounded-10 bg-on-secondary/20 px-12"
        inputClass="text-16 text-black caret-black placeholder:text-14 placeholder:font-bold placeholder:text-on-secondary"
      />
    </div>
  )
}
