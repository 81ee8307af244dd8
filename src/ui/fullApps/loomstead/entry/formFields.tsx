import { useSignal } from '@preact/signals'
import { PasswordField } from '@/toolkit/controls/password/PasswordField'
import { Labelled, LabelledField, outlined } from '../shared/LabelledField'

// Filled with what a demo's user might type; each form starts from it anew.

export const EmailField = () => (
  <LabelledField
    label="Email"
    hint="Email address"
    type="email"
    value={useSignal('corwin.hale@example.com')}
  />
)

export const PhoneField = () => (
  <LabelledField label="Phone" hint="Enter Phone" type="tel" value={useSignal('+91   9876 543 210')} />
)

export const DateOfBirthField = () => (
  <LabelledField label="Date of birth" hint="Enter Date of birth" value={useSignal('2020-16-02')} /> // sic
)

export const PasswordRow = ({ onEye }: { onEye: () => void }) => (
  <Labelled label="Password">
    <PasswordField {...outlined} hint="Enter Password" value={useSignal('9080706050')} onEye={onEye} />
  </Labelled>
)
