import type { ComponentChild } from 'preact'
import { Field, type FieldProps } from '@/toolkit/controls/Field'

interface AppTextFieldProps extends Pick<FieldProps, 'hint' | 'type' | 'passwordChar' | 'trailing'> {
  icon: ComponentChild
}

/** A rounded text field, green while its input (not the button at its end) is focused. Its text isn't used. */
export function AppTextField({ icon, ...field }: AppTextFieldProps) {
  return (
    <Field
      {...field}
      nextOnEnter={!field.trailing}
      leading={<span class="text-25">{icon}</span>}
      class="mb-20 h-52 gap-12 rounded-15 border border-transparent bg-secondary px-12 text-on-secondary transition-colors has-[input:focus]:border-primary has-[input:focus]:bg-primary-container has-[input:focus]:text-primary short:mb-12"
      inputClass="text-15 text-on-background placeholder:text-black/60"
    />
  )
}
