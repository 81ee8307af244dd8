interface Circle {
  positionClass: string
  /** Classes of the circle: its diameter, colour and opacity, and a border if it is a ring. */
  circleClass: string
  /** The point that the circle swings around, in px from its centre. */
  pivot: readonly [x: number, y: number]
}

const circles: readonly Circle[] = [
  { positionClass: '-left-20 top-[22dvh]', circleClass: 'size-120 bg-primary opacity-40', pivot: [0, 180] },
  { positionClass: 'right-70 top-[22dvh]', circleClass: 'size-100 bg-primary opacity-60', pivot: [0, -180] },
  {
    positionClass: 'left-70 top-[7.5dvh]',
    circleClass: 'size-86 border-8 border-primary opacity-50',
    pivot: [0, 280],
  },
  {
    positionClass: '-right-20 top-[4.5dvh]',
    circleClass: 'size-92 border-6 border-primary opacity-45',
    pivot: [0, -280],
  },
  {
    positionClass: '-right-30 bottom-120',
    circleClass: 'size-120 bg-primary opacity-17',
    pivot: [-120, -380],
  },
  { positionClass: 'left-8 bottom-20', circleClass: 'size-100 bg-primary opacity-17', pivot: [120, 380] },
]

/**
 * Circles that swing slowly behind the frosted slides. The circles themselves are blurred, which is cheaper to paint
 * than slides with a blurred backdrop.
 */
export function SwayingCircles() {
  return (
    <div class="absolute inset-0" aria-hidden="true">
      {circles.map(({ positionClass, circleClass, pivot: [x, y] }) => (
        <div
          key={positionClass}
          class={`sways absolute ${positionClass}`}
          style={{ '--sway': `calc(50% + ${x}px) calc(50% + ${y}px)` }}
        >
          <div class={`rounded-full blur-[10px] ${circleClass}`} />
        </div>
      ))}
    </div>
  )
}
