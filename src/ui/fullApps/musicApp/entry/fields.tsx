import type { ComponentType } from 'preact'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import PasswordIcon from '~icons/ic/baseline-password'
import EnvelopeIcon from '~icons/ic/outline-email'
import PersonIcon from '~icons/ic/outline-person'

/** A text field with an icon. No other code reads its text. */
const TextFormField = ({ icon: Icon, ...props }: FieldProps & { icon: ComponentType<{ class: string }> }) => (
  <Field
    {...props}
    leading={<Icon class="text-24 text-black/45" />}
    class="form-row flex items-center gap-10 rounded-10 border border-transparent bg-(--card) px-10 focus-within:border-black"
    inputClass="text-16 placeholder:text-black/60"
  />
)

export function NameField() {
  return <TextFormField icon={PersonIcon} hint="Enter your Name" capitals="words" nextOnEnter />
}

export function EmailField() {
  return <TextFormField icon={EnvelopeIcon} hint="Enter your Email" type="email" nextOnEnter />
}

export function PasswordField() {
  return <TextFormField icon={PasswordIcon} hint="Enter your Password" passwordChar="•" />
}
