import { Field } from '@/toolkit/controls/Field'
import SearchIcon from '~icons/ic/baseline-search'
import { GlassBoxFull } from './GlassBoxFull'

/** A page with a search field that never shows any results. */
export function SearchActivity() {
  return (
    <GlassBoxFull>
      <div class="px-column-20 pt-[max(30px,var(--top-inset)+10px)] pb-20">
        <Field
          hint="Search for..."
          type="search"
          leading={<SearchIcon class="text-24" />}
          class="h-52 rounded-t-4 border-b border-on-background/50 pb-1 focus-within:border-b-2 focus-within:border-on-secondary focus-within:pb-0"
          inputClass="text-20 placeholder:text-on-background"
        />
      </div>
    </GlassBoxFull>
  )
}
