import type { Signal } from '@preact/signals'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import { IconButton } from '@/toolkit/controls/IconButton'
import EyeIcon from '~icons/ic/outline-visibility'
import StruckEyeIcon from '~icons/ic/outline-visibility-off'

/** A sunken field. Nobody reads what is typed. */
export const InputField = (field: FieldProps) => (
  <Field
    {...field}
    class="h-60 rounded-15 px-20 new-inner-decoration"
    inputClass="text-16 text-primary placeholder:text-14 placeholder:tracking-[0.5px] placeholder:text-on-secondary"
  />
)

interface PasswordInputProps {
  hint: string
  /** Several fields may share it: they then hide and show their texts together. */
  hidden: Signal<boolean>
}

export const PasswordInput = ({ hint, hidden }: PasswordInputProps) => (
  <InputField
    hint={hint}
    mark={hidden.value ? '•' : undefined}
    trailing={
      <IconButton
        label={hidden.value ? 'Show password' : 'Hide password'}
        class="-me-12 text-grey"
        onTap={() => {
          hidden.value = !hidden.value
        }}
      >
        {hidden.value ? <EyeIcon /> : <StruckEyeIcon />}
      </IconButton>
    }
  />
)
