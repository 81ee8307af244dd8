import { useComputed, useSignal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useEffect, useRef } from 'preact/hooks'
import { Field } from '@/toolkit/controls/Field'
import { IconButton } from '@/toolkit/controls/IconButton'
import { keyboardHeight } from '@/toolkit/device/screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import { matchesSearch } from '@/toolkit/texts/matchesSearch'
import ArrowIcon from '~icons/ic/baseline-arrow-drop-down'
import ClearIcon from '~icons/ic/baseline-close'
import SearchIcon from '~icons/ic/baseline-search'

interface SearchableDropdownProps<Item extends { name: string }> {
  items: readonly Item[]
  value?: Item
  onChange: (item: Item) => void
  /** Accessible name of the button and its list, such as "Country". */
  label: string
  /** Renders an item, both on the button and in the list. */
  children: (item: Item) => ComponentChild
}

/** A button that shows the selected item. A tap opens a list of all items, searchable by name. */
export function SearchableDropdown<Item extends { name: string }>({
  items,
  value,
  onChange,
  label,
  children,
}: SearchableDropdownProps<Item>) {
  const navigation = useNavigation()
  const open = async () => {
    const chosen = await showDialog<Item>(
      navigation,
      () => <DropdownDialog items={items}>{children}</DropdownDialog>,
      { label, class: '-mx-30 flex h-[calc(100dvh-48px)] w-[calc(100vw-20px)] flex-col' },
    )
    if (chosen) onChange(chosen)
  }
  return (
    <button
      type="button"
      aria-label={value ? `${label}: ${value.name}` : label}
      disabled={items.length === 0}
      class="ink title-medium flex min-h-48 w-full items-center text-start disabled:text-[#bdbdbd]"
      onClick={open}
    >
      <span class="min-w-0 grow">{value && children(value)}</span>
      <ArrowIcon class="text-24 text-[#616161]" />
    </button>
  )
}

function DropdownDialog<Item extends { name: string }>({
  items,
  children,
}: Pick<SearchableDropdownProps<Item>, 'items' | 'children'>) {
  const navigation = useNavigation()
  const search = useSignal('')
  const shown = useComputed(() => items.filter(({ name }) => matchesSearch(name, search.value)))
  const searchBar = useRef<HTMLDivElement>(null)
  useEffect(() => searchBar.current?.querySelector('input')?.focus(), [])
  // The search field is focused at once, which opens the on-screen keyboard. This margin keeps the dialog 10 px above
  // the keyboard. Without a margin, the dialog ends 24 px above the bottom of the screen.
  const margin = useComputed(() => `margin-bottom:${Math.max(0, keyboardHeight.value - 14)}px`)
  return (
    <div
      class="scroll-y elevation-24 flex min-h-0 grow flex-col rounded-4 bg-white p-15 transition-[margin] duration-300"
      style={margin}
    >
      <div ref={searchBar}>
        <Field
          value={search}
          hint="Search"
          class="flex h-48 items-center gap-8 border-b border-black/38 focus-within:border-primary"
          leading={<SearchIcon class="text-24" />}
          trailing={
            search.value && (
              <IconButton
                label="Clear"
                class="-m-8"
                leavesFocus
                onTap={() => {
                  search.value = ''
                }}
              >
                <ClearIcon />
              </IconButton>
            )
          }
        />
      </div>
      <div class="scroll-y min-h-64 grow py-8">
        {shown.value.map((item) => (
          <button
            key={item.name}
            type="button"
            class="ink title-medium flex min-h-48 w-full items-center text-start"
            onClick={() => navigation.pop(item)}
          >
            {children(item)}
          </button>
        ))}
      </div>
      <button
        type="button"
        class="ink h-48 max-w-[50vw] shrink-0 self-end truncate rounded-4 px-12 text-16 font-medium text-primary"
        onClick={() => navigation.pop()}
      >
        Close
      </button>
    </div>
  )
}
