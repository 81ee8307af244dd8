import type { ComponentChildren } from 'preact'

/** Two in a row, four on a phone held sideways; the last ones can be scrolled clear of the round button below. */
export function PeopleGrid({ children }: { children: ComponentChildren }) {
  return (
    <div class="scroll-y size-full">
      <div class="grid grid-cols-2 px-5 pt-10 pb-40 landscape:grid-cols-4">{children}</div>
    </div>
  )
}
