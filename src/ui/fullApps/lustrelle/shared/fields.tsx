import { Field, type FieldProps } from '@/toolkit/controls/Field'
import { PasswordField, type PasswordFieldProps } from '@/toolkit/controls/password/PasswordField'
import EyeIcon from '~icons/ic/outline-visibility'
import StruckEyeIcon from '~icons/ic/outline-visibility-off'

const sunken = {
  class: 'h-60 sideways:h-52 rounded-15 px-20 new-inner-decoration',
  inputClass:
    'text-16 text-primary placeholder:text-14 placeholder:tracking-[0.5px] placeholder:text-on-secondary',
}

/** A sunken text field. Its text isn't used. */
export function InputField(field: FieldProps) {
  return <Field {...field} {...sunken} />
}

export function PasswordInput(field: Pick<PasswordFieldProps, 'hint' | 'hides'>) {
  return (
    <PasswordField
      {...field}
      {...sunken}
      eye={(hides) => (hides ? <EyeIcon /> : <StruckEyeIcon />)}
      eyeClass="-me-12 text-grey"
    />
  )
}
