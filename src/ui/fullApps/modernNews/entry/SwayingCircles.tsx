interface Circle {
  place: string
  /** Classes of the circle: its diameter, colour and opacity, and a border if it is a ring. */
  look: string
  /** The point that the circle swings around, in px from its centre. */
  pivot: readonly [x: number, y: number]
}

const circles: readonly Circle[] = [
  { place: '-left-20 top-[22dvh]', look: 'size-120 bg-primary opacity-40', pivot: [0, 180] },
  { place: 'right-70 top-[22dvh]', look: 'size-100 bg-primary opacity-60', pivot: [0, -180] },
  { place: 'left-70 top-[7.5dvh]', look: 'size-86 border-8 border-primary opacity-50', pivot: [0, 280] },
  { place: '-right-20 top-[4.5dvh]', look: 'size-92 border-6 border-primary opacity-45', pivot: [0, -280] },
  { place: '-right-30 bottom-120', look: 'size-120 bg-primary opacity-17', pivot: [-120, -380] },
  { place: 'left-8 bottom-20', look: 'size-100 bg-primary opacity-17', pivot: [120, 380] },
]

/**
 * Circles that swing slowly behind the frosted slides. The circles themselves are blurred, which is cheaper to paint
 * than slides with a blurred backdrop.
 */
export function SwayingCircles() {
  return (
    <div class="absolute inset-0" aria-hidden="true">
      {circles.map(({ place, look, pivot: [x, y] }) => (
        <div
          key={place}
          class={`sways absolute ${place}`}
          style={{ '--sway': `calc(50% + ${x}px) calc(50% + ${y}px)` }}
        >
          <div class={`rounded-full blur-[10px] ${look}`} />
        </div>
      ))}
    </div>
  )
}
