import { Field } from '@/toolkit/controls/Field'
import SearchIcon from '~icons/ic/round-search'

export function GradientTileSearchBar() {
  return (
    <Field
      hint="Type Keyword..."
      trailing={
        <span class="flex h-[6.7dvh] min-h-42 grow-2 basis-0 items-center justify-center rounded-10 bg-linear-to-r from-primary to-primary-container text-30 text-white">
          <SearchIcon />
        </span>
      }
      class="gap-[3vw]!"
      inputClass="h-[7dvh] min-h-44 grow-10 basis-0 rounded-20 bg-white px-[8vw] text-20 text-black/87 caret-[#69686c] placeholder:text-[#69686c]"
    />
  )
}
