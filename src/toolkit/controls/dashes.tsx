interface DashesProps {
  /** px drawn, px left out: "8 4". */
  dashes: string
  /** px; the colour is the text's. */
  thickness?: number
  class?: string
}

/** A dashed outline just inside the nearest `relative` box. */
export function DashedBorder({
  dashes,
  thickness = 1,
  corner = 0,
  class: className = '',
}: DashesProps & { /** px, as the box's own corners. */ corner?: number }) {
  // Half of a line lies on either side of its path.
  const inset = thickness / 2
  const size = `calc(100% - ${thickness}px)`
  // Nothing is clipped: a box of 66.9 px would lose its lower line.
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

/** A dashed line through the middle of its box: down a tall one, else across. */
export function DashedLine({
  dashes,
  thickness = 1,
  down = false,
  class: className = '',
}: DashesProps & { down?: boolean }) {
  const place = down ? { x1: '50%', x2: '50%', y2: '100%' } : { y1: '50%', y2: '50%', x2: '100%' }
  return (
    <svg class={`block ${down ? 'h-full' : 'w-full'} ${className}`} aria-hidden="true">
      <line {...place} stroke="currentColor" stroke-width={thickness} stroke-dasharray={dashes} />
    </svg>
  )
}
