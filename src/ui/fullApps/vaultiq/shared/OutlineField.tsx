import { Field, type FieldProps } from '@/toolkit/controls/Field'

/** A text field with a thin plum border, and its label above it. */
export function OutlineField({ label, ...field }: FieldProps & { label?: string }) {
  return (
    <div class="space-y-5">
      {label && <p class="title-small text-primary-container">{label}</p>}
      <Field
        class={`rounded-10 border-[0.5px] border-primary-container px-10 focus-within:border-primary focus-within:ring-1 focus-within:ring-primary ${field.lines ? 'py-12' : 'h-46'}`}
        inputClass="text-14 text-black placeholder:text-on-secondary"
        messageClass="px-10 pt-4 text-12 text-error"
        nextOnEnter={!field.lines}
        {...field}
      />
    </div>
  )
}
