import { Field } from '@/toolkit/controls/Field'
import VoiceIcon from '~icons/ic/outline-mic'
import SearchIcon from '~icons/ic/round-search'

export function VoiceSearchBar() {
  return (
    <Field
      hint="Type Keyword..."
      leading={<SearchIcon class="text-28 text-primary" />}
      trailing={
        <span class="flex w-[20vw] items-center justify-end gap-7 pe-12">
          <span class="h-[3dvh] w-1.5 bg-[#cacccf]" />
          <VoiceIcon class="text-28 text-primary" />
        </span>
      }
      class="h-[7.3dvh] min-h-46 rounded-20 bg-white ps-[8vw]"
      inputClass="text-20 text-black/87 caret-[#69686c] placeholder:text-[#69686c]"
    />
  )
}
