interface DashesProps {
  /** The length of each dash and of each gap, in px: "8 4". */
  dashes: string
  /** Thickness of the line in px. Its colour is the text colour. */
  thickness?: number
  class?: string
}

/** A dashed border along the inner edge of the nearest `relative` ancestor. */
export function DashedBorder({
  dashes,
  thickness = 1,
  corner = 0,
  class: className = '',
}: DashesProps & { /** The ancestor's border radius in px. */ corner?: number }) {
  // SVG draws half of a stroke on either side of its path.
  const inset = thickness / 2
  const size = `calc(100% - ${thickness}px)`
  // Without `overflow-visible`, a box with a fractional height, such as 66.9 px, would lose its bottom line.
  return (
    <svg
      class={`pointer-events-none absolute inset-0 size-full overflow-visible ${className}`}
      aria-hidden="true"
    >
      <rect
        x={inset}
        y={inset}
        style={`width:${size};height:${size};rx:${Math.max(0, corner - inset)}px`}
        fill="none"
        stroke="currentColor"
        stroke-width={thickness}
        stroke-dasharray={dashes}
      />
    </svg>
  )
}

/** A dashed line through the middle of its box, vertical if `down` is set and otherwise horizontal. */
export function DashedLine({
  dashes,
  thickness = 1,
  down = false,
  class: className = '',
}: DashesProps & { down?: boolean }) {
  const endPoints = down ? { x1: '50%', x2: '50%', y2: '100%' } : { y1: '50%', y2: '50%', x2: '100%' }
  return (
    <svg class={`block ${down ? 'h-full' : 'w-full'} ${className}`} aria-hidden="true">
      <line {...endPoints} stroke="currentColor" stroke-width={thickness} stroke-dasharray={dashes} />
    </svg>
  )
}
