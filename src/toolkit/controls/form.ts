import { createModel, type ReadonlySignal, useComputed, useModel, useSignal } from '@preact/signals'
import { useEffect, useRef } from 'preact/hooks'

/** Returns an error message to show to the user, or `undefined` if the value is valid. */
export type Check<Value> = (value: Value) => string | undefined

type Form = InstanceType<typeof Form>
const Form = createModel(() => {
  const validators = new Set<() => boolean>()
  return {
    /** For the page's main button: checks all fields, shows their error messages and returns whether all are valid. */
    validate: () => [...validators].filter((validate) => !validate()).length === 0,
    add(validate: () => boolean) {
      validators.add(validate)
      return () => {
        validators.delete(validate)
      }
    },
  }
})

export type { Form }

/** Creates a form. Pass it to its fields as `form`, then check them all: `if (form.validate()) navigation.push(…)`. */
export const useForm = (): Form => useModel(Form)

export interface CheckOptions {
  form?: Form
  /** When the value is checked: only by the form's button, also after each edit, or always, even before any edit. */
  checkOn?: 'button' | 'edited' | 'always'
}

/** Returns the error message for a value. Only needed for controls other than `Field`, such as a drop-down. */
export function useCheck<Value>(
  value: ReadonlySignal<Value>,
  check: Check<Value> | undefined,
  { form, checkOn = 'edited' }: CheckOptions = {},
): ReadonlySignal<string | undefined> {
  const lastChecked = useSignal<{ value: Value } | undefined>(undefined)
  const latestCheck = useRef(check)
  latestCheck.current = check
  const message = useComputed(() => {
    const toCheck = checkOn === 'always' ? { value: value.value } : lastChecked.value
    return toCheck && latestCheck.current?.(toCheck.value)
  })
  useEffect(() => {
    let isFirst = true
    return value.subscribe((newValue) => {
      if (!isFirst && checkOn === 'edited') lastChecked.value = { value: newValue }
      isFirst = false
    })
  }, [value])
  useEffect(
    () =>
      form?.add(() => {
        lastChecked.value = { value: value.peek() }
        return message.peek() === undefined
      }),
    [form, value],
  )
  return message
}
