import type { ComponentChildren } from 'preact'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import { PasswordField, type PasswordFieldProps } from '@/toolkit/controls/password/PasswordField'

/** Classes of the white box around the demo's fields. While a field is focused, its box has a blue outline. */
export const boxShadow =
  'border border-black/12 bg-white shadow-[0_0_10px_#0000000f] outline-primary focus-within:outline-2'

const fieldClasses = {
  class: `h-[max(6dvh,48px)] rounded-30 ps-20 ${boxShadow}`,
  inputClass:
    'text-16 font-semibold text-black caret-[#a2a2a2] placeholder:font-normal placeholder:text-hint',
  messageClass: 'px-20 pt-3 text-12/16 text-error',
}

/** Reserves space for an error message below a field, so that the layout doesn't shift when one appears. */
export function MessageSpace({ children }: { children: ComponentChildren }) {
  return <div class="min-h-[calc(max(6dvh,48px)+28px)]">{children}</div>
}

export function TextFieldWithBoxShadow(field: FieldProps) {
  return (
    <MessageSpace>
      <Field
        {...fieldClasses}
        nextOnEnter
        class={`${fieldClasses.class} ${field.trailing ? '' : 'pe-20'}`}
        {...field}
      />
    </MessageSpace>
  )
}

export function PasswordFieldWithBoxShadow(field: PasswordFieldProps) {
  return (
    <MessageSpace>
      <PasswordField {...fieldClasses} nextOnEnter passwordChar="." eyeClass="text-grey" {...field} />
    </MessageSpace>
  )
}

/** A field for several lines of text. It grows to six lines at most, then its text scrolls. */
export function TextAreaWithBoxShadow(field: FieldProps) {
  return (
    <Field
      {...fieldClasses}
      class={`rounded-10 px-20 py-15 ${boxShadow}`}
      inputClass={`max-h-[6lh] ${fieldClasses.inputClass}`}
      {...field}
    />
  )
}
