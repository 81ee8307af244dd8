import { Field, type FieldProps } from '@/toolkit/controls/Field'

/** A text field with white text over a white line. Its hint moves up while the field is focused or filled. */
export function LineField(field: FieldProps) {
  return (
    <Field
      floats
      nextOnEnter
      {...field}
      class="h-58 border-b border-white text-22"
      inputClass="text-16"
      hintClass="translate-y-8 text-16 peer-[:focus,:not(:placeholder-shown)]:-translate-y-2 peer-[:focus,:not(:placeholder-shown)]:scale-80"
    />
  )
}
