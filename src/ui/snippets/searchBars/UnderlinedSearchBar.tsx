import { Field } from '@/toolkit/controls/Field'
import SearchIcon from '~icons/ic/round-search'

export function UnderlinedSearchBar() {
  return (
    <Field
      hint="Type Keyword..."
      trailing={<SearchIcon class="text-28 text-primary" />}
      class="mx-[3vw] h-[8dvh] min-h-51 border-b border-primary pe-12"
      inputClass="text-20 text-white caret-white/70 placeholder:text-primary"
    />
  )
}
