import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import SearchIcon from '~icons/ic/baseline-search'

/** A search field. What is typed has no effect. */
export function SearchBox() {
  return (
    <Field
      value={useSignal('')}
      hint="Search"
      leading={<SearchIcon class="me-2 text-24 text-on-secondary" />}
      class="card h-[7dvh] min-h-44 ps-20 pe-10"
      inputClass="text-16 text-secondary placeholder:text-secondary/40"
    />
  )
}
