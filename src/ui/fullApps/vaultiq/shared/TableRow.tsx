import type { ComponentChildren } from 'preact'

/** A row of cells, as a white card with thin lines between the cells. `class` sets the column widths. */
export function TableRow({ class: className, children }: { class: string; children: ComponentChildren }) {
  return (
    <div
      class={`elevation-1 grid divide-x divide-on-secondary/60 rounded-8 bg-white px-4 py-10 *:grid *:items-center ${className}`}
    >
      {children}
    </div>
  )
}
