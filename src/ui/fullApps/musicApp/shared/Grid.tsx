import type { ComponentChildren } from 'preact'
import { screenSize } from '@/toolkit/device/screen'

const WIDEST = 200
const GAP = 10

/**
 * A grid with the fewest columns that keep its cells at about `WIDEST` px or less. `insets` is the total space at both
 * sides of the grid, in px.
 */
export function Grid({ insets, children }: { insets: number; children: ComponentChildren }) {
  const columns = Math.ceil((screenSize.value.width - insets) / (WIDEST + GAP))
  return (
    <div class="grid gap-10" style={`grid-template-columns:repeat(${columns},minmax(0,1fr))`}>
      {children}
    </div>
  )
}
