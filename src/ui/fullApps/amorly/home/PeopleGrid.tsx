import type { ComponentChildren } from 'preact'

/** Two pictures per row, four in landscape. The last row can be scrolled clear of the tab bar's round button. */
export function PeopleGrid({ children }: { children: ComponentChildren }) {
  return (
    <div class="scroll-y size-full">
      <div class="grid grid-cols-2 px-5 pt-10 pb-40 landscape:grid-cols-4">{children}</div>
    </div>
  )
}
