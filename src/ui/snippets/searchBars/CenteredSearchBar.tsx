import { Field } from '@/toolkit/controls/Field'
import SearchIcon from '~icons/ic/round-search'

export function CenteredSearchBar() {
  return (
    <Field
      hint="Type Keyword..."
      leading={<SearchIcon class="shrink-0 text-28 text-primary" />}
      class="h-[7.3dvh] min-h-46 justify-center rounded-20 bg-white px-20"
      inputClass="field-sizing-content not-supports-[field-sizing:content]:w-137 grow-0 text-20 text-black/87 caret-[#69686c] placeholder:text-[#69686c]"
    />
  )
}
