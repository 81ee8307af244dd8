/** A brick's position and size in px, measured from the top left of the field. */
export interface Brick {
  readonly x: number
  readonly y: number
  readonly width: number
  readonly height: number
  readonly isBroken: boolean
}

export const breakBrick = (brick: Brick): Brick => ({ ...brick, isBroken: true })

export const TOP = 80
const GAP = 10
const ROWS = 3
const COLUMNS = 4

/** Returns the bricks row by row from the top, and each row from left to right. */
export function createBricks(field: { width: number; height: number }): readonly Brick[] {
  const width = 0.175 * field.width
  const height = 0.03 * field.height
  const left = (field.width - (COLUMNS * width + (COLUMNS - 1) * GAP)) / 2
  return Array.from({ length: ROWS * COLUMNS }, (_, index) => ({
    x: left + (index % COLUMNS) * (width + GAP),
    y: TOP + Math.floor(index / COLUMNS) * (height + GAP),
    width,
    height,
    isBroken: false,
  }))
}
