import { createModel, type ReadonlySignal, useComputed, useModel, useSignal } from '@preact/signals'
import { useEffect, useRef } from 'preact/hooks'

/** Tells what is wrong with a value, in the user's words; nothing if it is right. */
export type Check<Value> = (value: Value) => string | undefined

type Form = InstanceType<typeof Form>
const Form = createModel(() => {
  const fields = new Set<() => boolean>()
  return {
    /** Checks every field, which then shows what is wrong with it. The page's main button asks this. */
    passes: () => [...fields].filter((passes) => !passes()).length === 0,
    add(passes: () => boolean) {
      fields.add(passes)
      return () => {
        fields.delete(passes)
      }
    },
  }
})

export type { Form }

/** The fields that a button checks together: `if (form.passes()) navigation.push(…)`. */
export const useForm = (): Form => useModel(Form)

export interface CheckOptions {
  form?: Form
  /** When it is checked: only by the form's button, also from the first change on, or all the time. */
  when?: 'button' | 'edited' | 'always'
}

/** The message that a value gets from its check. Fields do this by themselves; it is for what else a form asks. */
export function useCheck<Value>(
  value: ReadonlySignal<Value>,
  check: Check<Value> | undefined,
  { form, when = 'edited' }: CheckOptions = {},
): ReadonlySignal<string | undefined> {
  const checked = useSignal<{ value: Value } | undefined>(undefined)
  const latest = useRef(check)
  latest.current = check
  const message = useComputed(() => {
    const now = when === 'always' ? { value: value.value } : checked.value
    return now && latest.current?.(now.value)
  })
  useEffect(() => {
    let first = true
    return value.subscribe((now) => {
      if (!first && when === 'edited') checked.value = { value: now }
      first = false
    })
  }, [value])
  useEffect(
    () =>
      form?.add(() => {
        checked.value = { value: value.peek() }
        return message.peek() === undefined
      }),
    [form, value],
  )
  return message
}
