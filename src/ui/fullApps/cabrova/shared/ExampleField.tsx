import { Field, type FieldProps } from '@/toolkit/controls/Field'

interface ExampleFieldProps extends Pick<FieldProps, 'type' | 'keyboard'> {
  label: string
  /** A placeholder that looks like typed text, so that an empty form looks filled in. */
  example: string
  class?: string
}

/** A text field with a label above and a thin line below. Its text isn't used. */
export function ExampleField({ label, example, class: className = '', ...field }: ExampleFieldProps) {
  return (
    <div class={`min-w-0 ${className}`}>
      <p class="text-14/18 font-medium text-[#ababab]" aria-hidden="true">
        {label}
      </p>
      <Field
        {...field}
        hint={example}
        label={label}
        class="h-44 border-b border-[#a2a2a2] focus-within:border-on-primary"
        inputClass="text-18 font-semibold text-on-primary caret-[#a2a2a2] placeholder:text-on-primary"
      />
    </div>
  )
}
