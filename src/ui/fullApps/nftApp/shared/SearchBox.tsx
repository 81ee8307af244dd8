import type { Signal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import SearchIcon from '~icons/ic/baseline-search'

interface SearchBoxProps {
  text: Signal<string>
  /** On the keyboard's Enter, where the text is not looked for with each letter. */
  onSearch?: (text: string) => void
}

export const SearchBox = ({ text, onSearch }: SearchBoxProps) => (
  <Field
    value={text}
    hint="Search"
    type="search"
    onSubmit={() => {
      ;(document.activeElement as HTMLElement).blur() // the keyboard closes
      onSearch?.(text.value)
    }}
    leading={<SearchIcon class="me-2 text-24 text-on-secondary" />}
    class="card h-[7dvh] min-h-44 ps-20 pe-10"
    inputClass="text-16 text-secondary placeholder:text-secondary/60"
  />
)
