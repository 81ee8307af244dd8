import { Field } from '@/toolkit/controls/Field'
import SearchIcon from '~icons/ic/round-search'

export function PlainSearchBar() {
  return (
    <Field
      hint="Type Keyword..."
      trailing={<SearchIcon class="text-28 text-primary" />}
      class="h-[7.3dvh] min-h-46 rounded-20 bg-white ps-[8vw] pe-12"
      inputClass="text-20 text-black/87 caret-[#69686c] placeholder:text-[#69686c]"
    />
  )
}
