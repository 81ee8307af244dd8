import { type Signal, useSignal } from '@preact/signals'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { Field } from '@/toolkit/controls/Field'
import { IconButton } from '@/toolkit/controls/IconButton'
import { noteArrival } from '@/toolkit/touch/doubleTapGuard'
import CloseIcon from '~icons/ic/round-close'
import { ActionSquare, AppBar, Square } from './DoctorDesignConfig'
import { DoctorIcon } from './DoctorIcon'
import { highlightOccurrences } from './search'

interface SearchFieldProps {
  searchText: Signal<string>
  /** Ends the search. Left out, the icon is only for show. */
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

/** The field of a tab, with a filter beside it that is only for show. */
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

/** A search that the bar of a list opens and ends. */
export const useSearch = () => ({ isSearching: useSignal(false), searchText: useSignal('') })

interface SearchAppBarProps extends Pick<SearchFieldProps, 'closeIcon'> {
  title: string
  search: ReturnType<typeof useSearch>
  /** Opens the keyboard at once. */
  autoFocus?: boolean
}

/** Its field takes the title's place while the user searches. */
export function SearchAppBar({ title, search, autoFocus = false, closeIcon }: SearchAppBarProps) {
  const { isSearching, searchText } = search
  const field = useRef<HTMLDivElement>(null)
  // Before anything is painted: a phone opens its keyboard only as an answer to the tap.
  useLayoutEffect(() => {
    if (autoFocus) field.current?.querySelector('input')?.focus()
  }, [isSearching.value])
  const open = () => {
    isSearching.value = true
    noteArrival()
  }
  const close = () => {
    isSearching.value = false
    searchText.value = ''
    noteArrival()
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

/** A name with the words searched for marked. */
export function Highlighted({ text, searchText }: { text: string; searchText: string }) {
  return (
    <span>
      {highlightOccurrences(text, searchText).map((piece) =>
        piece.found ? <mark class="rounded-3 bg-white text-primary">{piece.text}</mark> : piece.text,
      )}
    </span>
  )
}
