import { useSignal } from '@preact/signals'
import { languagelist } from '../shared/languages'
import { ChoicePage } from './ChoicePage'

export function LanguagePage() {
  return <PlainChoice title="Languages" options={languagelist.map(({ name }) => name)} />
}

export function MediaAutoplayPage() {
  return (
    <PlainChoice
      title="Autoplay Media"
      options={['Never', 'When using Wi-Fi', 'When using Mobile Data', 'When using Wi-Fi or Mobile Data']}
    />
  )
}

export function StartupMediaPage() {
  return <PlainChoice title="Startup Screen" options={['Latest View', 'Top Stories']} />
}

/** A `ChoicePage` on which the first option is preselected. */
function PlainChoice({ title, options }: { title: string; options: readonly string[] }) {
  const selected = useSignal(options[0] ?? '')
  return (
    <ChoicePage
      title={title}
      options={options}
      selected={selected.value}
      onSelect={(option) => {
        selected.value = option
      }}
    />
  )
}
