import { signal } from '@preact/signals'
import { DropDown } from '@/toolkit/controls/DropDown'

const searchList = ['Categories', 'Sections', 'Product']

/** Chosen on the home tab or while searching; it stays for as long as the app runs. */
const curStatus = signal('Categories')

/** What to search in. Its size comes with `class`. */
export function ScopeDropDown({ class: className }: { class: string }) {
  return (
    <DropDown
      hint="Search in"
      choices={searchList}
      chosen={curStatus}
      class={`relative h-30 shrink-0 rounded-5 border border-quiet/50 ps-5 reach-8 ${className}`}
      menuClass="w-160 rounded-4 bg-primary text-on-primary elevation-8"
    />
  )
}
