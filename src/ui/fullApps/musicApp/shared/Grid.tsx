import type { ComponentChildren } from 'preact'
import { screenSize } from '@/toolkit/device/screen'

const WIDEST = 200
const GAP = 10

/** As few columns as keep each cell at most 200 wide. `insets` is what the grid leaves free at both sides together. */
export function Grid({ insets, children }: { insets: number; children: ComponentChildren }) {
  const columns = Math.ceil((screenSize.value.width - insets) / (WIDEST + GAP))
  return (
    <div class="grid gap-10" style={`grid-template-columns:repeat(${columns},minmax(0,1fr))`}>
      {children}
    </div>
  )
}
