import { type Signal, useSignal } from '@preact/signals'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { Field } from '@/toolkit/controls/Field'
import { IconButton } from '@/toolkit/controls/IconButton'
import { ignoreDoubleTap } from '@/toolkit/touch/doubleTapGuard'
import CloseIcon from '~icons/ic/round-close'
import { ActionSquare, AppBar, Square } from './DoctorDesignConfig'
import { DoctorIcon } from './DoctorIcon'
import { highlightOccurrences } from './search'

interface SearchFieldProps {
  searchText: Signal<string>
  /** Called when the icon is tapped, to close the search. If left out, the icon is only decorative. */
  onClose?: () => void
  closeIcon?: 'cross' | 'magnifier'
}

export function SearchField({ searchText, onClose, closeIcon = 'magnifier' }: SearchFieldProps) {
  return (
    <Field
      value={searchText}
      hint="Search"
      keyboard="email"
      class="h-48 rounded-30 bg-[#f5f6f9] ps-20"
      inputClass="text-16 font-normal placeholder:text-13 placeholder:font-bold placeholder:text-secondary"
      trailing={
        <IconButton label={onClose ? 'End search' : 'Find'} onTap={onClose} class="text-primary">
          {closeIcon === 'cross' ? (
            <CloseIcon class="text-20 text-secondary" />
          ) : (
            <DoctorIcon name="search.svg" class="size-22" />
          )}
        </IconButton>
      }
    />
  )
}

/** The search field of a tab. The icon beside it is only decorative. */
export function SearchRow({ searchText }: { searchText: Signal<string> }) {
  return (
    <div class="flex items-center gap-[4vw]">
      <div class="min-w-0 grow">
        <SearchField searchText={searchText} />
      </div>
      <Square class="size-46">
        <DoctorIcon name="filter.svg" class="size-22" />
      </Square>
    </div>
  )
}

/** Returns the state of a search, which `SearchAppBar` opens and closes. */
export const useSearch = () => ({ isSearching: useSignal(false), searchText: useSignal('') })

interface SearchAppBarProps extends Pick<SearchFieldProps, 'closeIcon'> {
  title: string
  search: ReturnType<typeof useSearch>
  /** Whether the field is focused when it appears, which opens the on-screen keyboard. */
  autoFocus?: boolean
}

/** An app bar with a search button. During a search, it shows a text field instead of the title. */
export function SearchAppBar({ title, search, autoFocus = false, closeIcon }: SearchAppBarProps) {
  const { isSearching, searchText } = search
  const field = useRef<HTMLDivElement>(null)
  // Focus the field in a layout effect, which still runs as part of the tap. If it were focused later, phones wouldn't
  // open the on-screen keyboard.
  useLayoutEffect(() => {
    if (autoFocus) field.current?.querySelector('input')?.focus()
  }, [isSearching.value])
  const open = () => {
    isSearching.value = true
    ignoreDoubleTap()
  }
  const close = () => {
    isSearching.value = false
    searchText.value = ''
    ignoreDoubleTap()
  }
  if (!isSearching.value)
    return (
      <AppBar
        title={title}
        actions={
          <ActionSquare label="Search" onTap={open}>
            <DoctorIcon name="filter.svg" class="size-20" />
          </ActionSquare>
        }
      />
    )
  return (
    <AppBar
      title={
        <div ref={field} class="me-[calc(6vw-20px)]">
          <SearchField searchText={searchText} onClose={close} closeIcon={closeIcon} />
        </div>
      }
    />
  )
}

/** A text in which the words of the search are highlighted. */
export function Highlighted({ text, searchText }: { text: string; searchText: string }) {
  return (
    <span>
      {highlightOccurrences(text, searchText).map((piece) =>
        piece.found ? <mark class="rounded-3 bg-white text-primary">{piece.text}</mark> : piece.text,
      )}
    </span>
  )
}
