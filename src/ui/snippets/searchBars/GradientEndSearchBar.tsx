import { Field } from '@/toolkit/controls/Field'
import SearchIcon from '~icons/ic/round-search'

export function GradientEndSearchBar() {
  return (
    <Field
      hint="Type Keyword..."
      trailing={
        <span class="flex h-full w-[15vw] items-center justify-center bg-linear-to-r from-primary to-primary-container text-30 text-white">
          <SearchIcon />
        </span>
      }
      class="h-[7.3dvh] min-h-46 overflow-hidden rounded-20 bg-white ps-[8vw]"
      inputClass="text-20 text-black/87 caret-[#69686c] placeholder:text-[#69686c]"
    />
  )
}
