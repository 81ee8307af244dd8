import { createModel, type ReadonlySignal, useComputed, useModel, useSignal } from '@preact/signals'
import { useEffect, useRef } from 'preact/hooks'

/** Tells what is wrong with a value, in the user's words; nothing if it is right. */
export type Check<Value> = (value: Value) => string | undefined

type Form = InstanceType<typeof Form>
const Form = createModel(() => {
  const looks = new Set<() => boolean>()
  return {
    /** Looks at every field, which then shows what is wrong with it. The page's main button asks this. */
    passes: () => [...looks].filter((look) => !look()).length === 0,
    add(look: () => boolean) {
      looks.add(look)
      return () => {
        looks.delete(look)
      }
    },
  }
})

export type { Form }

/** The fields that a button checks together: `if (form.passes()) navigation.push(…)`. */
export const useForm = (): Form => useModel(Form)

export interface CheckOptions {
  form?: Form
  /** When it is looked at: only by the form's button, also from the first change on, or all the time. */
  when?: 'button' | 'edited' | 'always'
}

/** The message that a value gets from its check. Fields do this by themselves; it is for what else a form asks. */
export function useCheck<Value>(
  value: ReadonlySignal<Value>,
  check: Check<Value> | undefined,
  { form, when = 'edited' }: CheckOptions = {},
): ReadonlySignal<string | undefined> {
  const seen = useSignal<{ value: Value } | undefined>(undefined)
  const latest = useRef(check)
  latest.current = check
  const message = useComputed(() => {
    const look = when === 'always' ? { value: value.value } : seen.value
    return look && latest.current?.(look.value)
  })
  useEffect(() => {
    let first = true
    return value.subscribe((now) => {
      if (!first && when === 'edited') seen.value = { value: now }
      first = false
    })
  }, [value])
  useEffect(
    () =>
      form?.add(() => {
        seen.value = { value: value.peek() }
        return message.peek() === undefined
      }),
    [form, value],
  )
  return message
}
