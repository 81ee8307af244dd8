import type { ComponentChildren } from 'preact'
import { Field } from '@/toolkit/controls/Field'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import SearchIcon from '~icons/ic/baseline-search'

const BOX = 'h-44 rounded-10 bg-white px-12 text-background'
const icon = <SearchIcon class="shrink-0 text-24 text-[#6b7080]" />

interface SearchBarProps {
  /** Called by the "Cancel" button instead of closing the page. */
  onCancel?: () => void
  /** Shown instead of the search field. */
  children?: ComponentChildren
}

/** A search field and a "Cancel" button, used instead of an app bar. */
export function SearchBar({ onCancel, children = <SearchField /> }: SearchBarProps) {
  useStatusBar('light')
  const navigation = useNavigation()
  return (
    <header class="bg-background pt-(--top-inset)">
      <div class="flex h-64 items-center gap-4 ps-16 pe-8">
        <div class="min-w-0 grow">{children}</div>
        <button
          type="button"
          class="ink h-44 shrink-0 rounded-8 px-10 text-15 text-primary"
          onClick={onCancel ?? (() => navigation.pop())}
        >
          Cancel
        </button>
      </div>
    </header>
  )
}

const closeKeyboard = () => (document.activeElement as HTMLElement).blur()

/** Accepts any text, but doesn't search: submitting only closes the on-screen keyboard. */
const SearchField = () => (
  <Field
    hint="Search"
    type="search"
    onSubmit={closeKeyboard}
    leading={icon}
    class={BOX}
    inputClass="text-16 placeholder:text-[#6b7080]"
  />
)

/** A button that looks like the search field, but opens the page with the actual field. */
export function SearchButton({ onTap }: { onTap: () => void }) {
  return (
    <button type="button" class={`ink flex w-full items-center gap-8 text-16 ${BOX}`} onClick={onTap}>
      {icon}
      <span class="text-[#6b7080]">Search</span>
    </button>
  )
}
