import type { RandomSource } from '@/toolkit/device/random'

export type SnackDirection = 'up' | 'down' | 'left' | 'right'

/** The cells of the grid count row by row from the top left. */
export interface SnackGame {
  readonly columns: number
  readonly rows: number
  /** What the snake covers, head first. */
  readonly snackCells: readonly number[]
  readonly snackDirection: SnackDirection
  readonly foodIndex: number
  readonly score: number
  readonly gameOver: boolean
}

const blockHeightAndWidth = 30

/** The snake needs four rows to start in, and a column to turn to. */
export const gridFor = (screen: { width: number; height: number }) => ({
  columns: Math.max(2, Math.trunc(screen.width / blockHeightAndWidth)),
  rows: Math.max(4, Math.trunc((0.7 * screen.height) / blockHeightAndWidth)),
})

export function newGame(grid: { columns: number; rows: number }, random: RandomSource): SnackGame {
  const start = Math.trunc(grid.columns / 2) * 5
  return {
    columns: grid.columns,
    rows: grid.rows,
    snackCells: [start, start - grid.columns],
    snackDirection: 'down',
    foodIndex: random(grid.columns * grid.rows),
    score: 0,
    gameOver: false,
  }
}

const opposite = { up: 'down', down: 'up', left: 'right', right: 'left' } as const

export const turn = (game: SnackGame, direction: SnackDirection): SnackGame =>
  game.snackDirection === opposite[direction] ? game : { ...game, snackDirection: direction }

/** One move ahead. A wall leaves the snake as it was; its own body, the tail included, ends the game too. */
export function move(game: SnackGame, random: RandomSource): SnackGame {
  const head = nextCell(game)
  if (head === undefined) return { ...game, gameOver: true }
  const snackCells = [head, ...game.snackCells]
  if (game.snackCells.includes(head)) return { ...game, snackCells, gameOver: true }
  // Food may come to lie under the snake; it is eaten all the same, wherever the head is.
  if (!snackCells.includes(game.foodIndex)) return { ...game, snackCells: snackCells.slice(0, -1) }
  return { ...game, snackCells, score: game.score + 1, foodIndex: random(game.columns * game.rows) }
}

/** The cell that the head enters next; none behind the wall. */
function nextCell({ columns, rows, snackCells: [head = 0], snackDirection }: SnackGame) {
  const column = head % columns
  if (snackDirection === 'up') return head >= columns ? head - columns : undefined
  if (snackDirection === 'down') return head + columns < columns * rows ? head + columns : undefined
  if (snackDirection === 'left') return column > 0 ? head - 1 : undefined
  return column < columns - 1 ? head + 1 : undefined
}
