import type { ComponentChildren } from 'preact'
import { Field, type FieldProps } from '@/toolkit/controls/Field'
import { PasswordField, type PasswordFieldProps } from '@/toolkit/controls/password/PasswordField'

/** The white box of the demo's fields; its line turns blue with the focus. */
export const boxShadow =
  'border border-black/12 bg-white shadow-[0_0_10px_#0000000f] outline-primary focus-within:outline-2'

const look = {
  class: `h-[max(6dvh,48px)] rounded-30 ps-20 ${boxShadow}`,
  inputClass:
    'text-16 font-semibold text-black caret-[#a2a2a2] placeholder:font-normal placeholder:text-hint',
  messageClass: 'px-20 pt-3 text-12/16 text-error',
}

/** Keeps room for a message below, so that one that comes moves nothing. */
export function MessageRoom({ children }: { children: ComponentChildren }) {
  return <div class="min-h-[calc(max(6dvh,48px)+28px)]">{children}</div>
}

export function TextFieldWithBoxShadow(field: FieldProps) {
  return (
    <MessageRoom>
      <Field {...look} leadsOn class={`${look.class} ${field.trailing ? '' : 'pe-20'}`} {...field} />
    </MessageRoom>
  )
}

export function PasswordFieldWithBoxShadow(field: PasswordFieldProps) {
  return (
    <MessageRoom>
      <PasswordField {...look} leadsOn mark="." eyeClass="text-grey" {...field} />
    </MessageRoom>
  )
}

/** For several lines; a longer text scrolls in it. */
export function TextAreaWithBoxShadow(field: FieldProps) {
  return (
    <Field
      {...look}
      class={`rounded-10 px-20 py-15 ${boxShadow}`}
      inputClass={`max-h-[6lh] ${look.inputClass}`}
      {...field}
    />
  )
}
