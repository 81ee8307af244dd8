import type { Signal } from '@preact/signals'
import { DropDown } from '@/toolkit/controls/DropDown'

interface ChooserProps {
  label: string
  chosen: Signal<string>
  entries: readonly string[]
  class: string
  menuClass?: string
}

export function Chooser({
  label,
  chosen,
  entries,
  class: className,
  menuClass = 'rounded-5 bg-white elevation-8',
}: ChooserProps) {
  return <DropDown hint={label} choices={entries} chosen={chosen} class={className} menuClass={menuClass} />
}
