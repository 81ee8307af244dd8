import type { ComponentChild } from 'preact'
import { Field, type FieldProps } from '@/toolkit/controls/Field'

/** Props that all outlined fields share. The label of such a field is placed on its outline. */
export const outlined = {
  class: 'h-54 rounded-10 border border-secondary px-16 focus-within:border-primary',
  inputClass: 'text-16 text-on-background placeholder:text-quiet',
  nextOnEnter: true,
}

export function Labelled({ label, children }: { label: string; children: ComponentChild }) {
  return (
    <div class="relative">
      {children}
      <span
        aria-hidden="true"
        class="pointer-events-none absolute start-12 -top-8 bg-background px-4 text-12/16 text-heading"
      >
        {label}
      </span>
    </div>
  )
}

export function LabelledField({ label, ...field }: FieldProps & { label: string }) {
  return (
    <Labelled label={label}>
      <Field {...outlined} {...field} />
    </Labelled>
  )
}
