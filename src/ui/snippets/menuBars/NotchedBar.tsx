import type { ComponentChild } from 'preact'
import SearchIcon from '~icons/ic/round-search'

/** A bar with a notch in the page's colour, a menu button at its start and a search button at its end. */
export function NotchedBar(props: { menuButton: ComponentChild; onSearch: () => void }) {
  return (
    <header class="relative flex h-[10dvh] min-h-64 items-center justify-between rounded-10 bg-white px-16">
      <span class="absolute top-0 left-[calc(0.25*var(--safe-width))] h-[2.2dvh] min-h-14 w-[calc(0.4*var(--safe-width))] rounded-b-5 bg-background rtl:right-0 rtl:left-auto" />
      {props.menuButton}
      <button
        type="button"
        aria-label="Search"
        class="ink -m-9 flex size-48 items-center justify-center rounded-full text-30 text-primary [--ink:#9e9e9e] [--ink-opacity:0.4]"
        onClick={props.onSearch}
      >
        <SearchIcon />
      </button>
    </header>
  )
}
