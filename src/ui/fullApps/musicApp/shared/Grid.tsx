import type { ComponentChildren } from 'preact'
import { screenSize } from '@/toolkit/device/screen'

const MAX_CELL_WIDTH = 200
const GAP = 10

/**
 * A grid with just enough columns that no cell gets wider than about `MAX_CELL_WIDTH` px. `insets` is the total space
 * at both sides of the grid, in px.
 */
export function Grid({ insets, children }: { insets: number; children: ComponentChildren }) {
  const columns = Math.ceil((screenSize.value.width - insets) / (MAX_CELL_WIDTH + GAP))
  return (
    <div class="grid gap-10" style={`grid-template-columns:repeat(${columns},minmax(0,1fr))`}>
      {children}
    </div>
  )
}
