import { Field } from '@/toolkit/controls/Field'
import SearchIcon from '~icons/ic/baseline-search'

/** A search field that accepts text, but doesn't search. */
export function SearchBar() {
  return (
    <div class="px-15 pt-10 sideways:pt-5">
      <Field
        hint="Artists, podcasts, songs"
        type="search"
        leading={<SearchIcon class="text-24 text-primary" />}
        class="flex h-48 items-center gap-10 rounded-10 border border-transparent bg-(--field) px-10 focus-within:border-black"
        inputClass="text-16 placeholder:title-small placeholder:font-normal placeholder:text-on-secondary"
      />
    </div>
  )
}
