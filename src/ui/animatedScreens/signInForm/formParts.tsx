import type { ComponentType } from 'preact'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import RingIcon from '~icons/ic/baseline-trip-origin'

export function LogoRow() {
  return (
    <p class="flex items-center gap-5 text-20/24 font-bold">
      <RingIcon class="-ms-2 text-24" />
      Quillon
    </p>
  )
}

interface FormFieldProps {
  label: string
  icon: ComponentType<{ class: string }>
  type?: FieldProps['type']
  passwordChar?: FieldProps['passwordChar']
  /** Classes of the field: its background, border and colours. */
  class: string
}

export function FormField({ label, icon: Icon, type, passwordChar, class: className }: FormFieldProps) {
  return (
    <div class="flex flex-col gap-10 short:gap-4">
      <p aria-hidden="true">{label}</p>
      <Field
        hint={label}
        type={type}
        passwordChar={passwordChar}
        trailing={<Icon class="shrink-0 text-24" />}
        class={`h-50 rounded-10 border px-12 short:h-44 ${className}`}
        inputClass="text-16 placeholder:opacity-0"
      />
    </div>
  )
}
