import { type Signal, useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import SearchIcon from '~icons/ic/baseline-search'

interface SearchBoxProps {
  /** Where somebody looks for it with each letter. */
  text?: Signal<string>
  /** With the keyboard's Enter. */
  onSearch?: (text: string) => void
}

export function SearchBox({ text, onSearch }: SearchBoxProps) {
  const own = useSignal('')
  const value = text ?? own
  return (
    <Field
      value={value}
      hint="Search"
      type="search"
      onSubmit={() => {
        ;(document.activeElement as HTMLElement).blur()
        onSearch?.(value.value)
      }}
      leading={<SearchIcon class="me-2 text-24 text-on-secondary" />}
      class="card h-[7dvh] min-h-44 ps-20 pe-10"
      inputClass="text-16 text-secondary placeholder:text-secondary/60 [&::-webkit-search-cancel-button]:hidden"
    />
  )
}
