import { useSignal } from '@preact/signals'
import { PasswordField } from '@/toolkit/controls/password/PasswordField'
import { Labelled, LabelledField, outlined } from '../shared/LabelledField'

// Fields that are prefilled with sample data. Edits are lost when the form closes, as each form creates new signals.

export function EmailField() {
  return (
    <LabelledField
      label="Email"
      hint="Email address"
      type="email"
      value={useSignal('corwin.hale@example.com')}
    />
  )
}

export function PhoneField() {
  return <LabelledField label="Phone" hint="Enter Phone" type="tel" value={useSignal('+91   9876 543 210')} />
}

export function DateOfBirthField() {
  return (
    <LabelledField label="Date of birth" hint="Enter Date of birth" value={useSignal('2020-16-02')} /> // sic
  )
}

export function PasswordRow({ onEye }: { onEye: () => void }) {
  return (
    <Labelled label="Password">
      <PasswordField {...outlined} hint="Enter Password" value={useSignal('9080706050')} onEye={onEye} />
    </Labelled>
  )
}
