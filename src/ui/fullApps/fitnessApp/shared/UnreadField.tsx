import { useSignal } from '@preact/signals'
import { Field, type FieldProps } from '@/toolkit/controls/Field'

/** A field of its own: it keeps its text for as long as its page lives, and nothing reads it. */
export function UnreadField(props: Omit<FieldProps, 'value'>) {
  return <Field {...props} value={useSignal('')} />
}
