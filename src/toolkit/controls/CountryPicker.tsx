import { useComputed, useSignal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'
import SearchIcon from '~icons/ic/baseline-search'
import { BackButton } from './BackButton'
import { type Country, countries, countriesMatching } from './countries'
import { Field } from './Field'

const flags = import.meta.glob<string>('/node_modules/flag-icons/flags/4x3/*.svg', {
  query: '?url&no-inline',
  import: 'default',
  eager: true,
})

export function Flag({ code, class: className = 'h-18 w-24' }: { code: string; class?: string }) {
  const url = flags[`/node_modules/flag-icons/flags/4x3/${code.toLowerCase()}.svg`]
  return <img src={url} alt="" class={`shrink-0 object-contain ${className}`} loading="lazy" />
}

interface CountryListProps {
  searchHint?: string
  /** Classes of the search field, such as its background colour. */
  searchClass?: string
  /** Classes of the dialog: its height, and its colour if it differs from the page's. */
  dialogClass?: string
  /** Whether the list opens as a page, with a back button in its search field, instead of as a dialog. */
  asPage?: boolean
}

/** Opens a list of all countries. Resolves to the selected one, or to `undefined` if the list is dismissed. */
export function chooseCountry(navigation: Navigation, props: CountryListProps = {}) {
  const list = () => <CountryList {...props} />
  if (props.asPage) return navigation.push<Country>(list, { animation: 'fade', duration: 150 })
  return showDialog<Country>(navigation, list, {
    label: 'Countries',
    class: `bg-background rounded-8 w-[calc(100vw-32px)] -mx-24 overflow-hidden ${props.dialogClass ?? 'h-[90dvh]'}`,
  })
}

interface CountryPickerProps extends CountryListProps {
  /** The code of the country that is selected at first. */
  initial: string
  class?: string
  /** Renders the selected country. */
  children: (country: Country) => ComponentChild
  onChoose?: (country: Country) => void
}

/** A button that shows the selected country. A tap opens a list of all countries, searchable by name or dial code. */
export function CountryPicker({
  initial,
  class: className = '',
  children,
  onChoose,
  ...props
}: CountryPickerProps) {
  const navigation = useNavigation()
  const country = useSignal(countries.find(({ code }) => code === initial) ?? (countries[0] as Country))
  const choose = async () => {
    const chosen = await chooseCountry(navigation, props)
    if (!chosen) return
    country.value = chosen
    onChoose?.(chosen)
  }
  return (
    <button
      type="button"
      class={`ink text-start ${className}`}
      onClick={choose}
      aria-label={`Country: ${country.value.dialCode} ${country.value.name}`}
    >
      {children(country.value)}
    </button>
  )
}

function CountryList({
  searchHint = 'Search',
  searchClass = 'bg-black/5',
  asPage = false,
}: CountryListProps) {
  const navigation = useNavigation()
  const search = useSignal('')
  const found = useComputed(() => countriesMatching(search.value))
  return (
    <div class={`flex h-full flex-col ${asPage ? 'pt-(--top-inset)' : ''}`}>
      <div class="p-16">
        <Field
          value={search}
          hint={searchHint}
          type="search"
          leading={asPage ? <BackButton class="-ms-12 text-20" /> : <SearchIcon class="text-24" />}
          class={`h-48 rounded-8 px-12 ${searchClass}`}
          inputClass="text-16 placeholder:text-current/70"
        />
      </div>
      <div class="scroll-y min-h-0 grow pb-8">
        {found.value.map((country) => (
          <button
            key={country.code}
            type="button"
            class="ink flex min-h-48 w-full items-center gap-16 px-16 text-start text-16"
            onClick={() => navigation.pop(country)}
          >
            <Flag code={country.code} />
            <span class="w-56 shrink-0">{country.dialCode}</span>
            <span>{country.name}</span>
          </button>
        ))}
        {found.value.length === 0 && <p class="p-32 text-center text-16">No country found</p>}
      </div>
    </div>
  )
}
