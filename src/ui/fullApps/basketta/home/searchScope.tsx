import { signal } from '@preact/signals'
import { DropDown } from '@/toolkit/controls/DropDown'

const searchList = ['Categories', 'Sections', 'Product']

/** The selected scope, shared by the home tab and the search page. It is kept until the app is closed. */
const curStatus = signal('Categories')

/** A drop-down to select what to search in. `class` sets its size. */
export function ScopeDropDown({ class: className }: { class: string }) {
  return (
    <DropDown
      hint="Search in"
      choices={searchList}
      chosen={curStatus}
      class={`relative h-30 shrink-0 rounded-5 border border-quiet/50 ps-5 hit-slop-8 ${className}`}
      menuClass="w-160 rounded-4 bg-primary text-on-primary elevation-8"
    />
  )
}
