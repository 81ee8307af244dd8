import type { RandomSource } from '@/toolkit/device/random'

export type SnackDirection = 'up' | 'down' | 'left' | 'right'

/** The state of the game. Cells are numbered row by row from the top left. */
export interface SnackGame {
  readonly columns: number
  readonly rows: number
  /** The cells that the snake covers, starting with its head. */
  readonly snackCells: readonly number[]
  readonly snackDirection: SnackDirection
  readonly foodIndex: number
  readonly score: number
  readonly gameOver: boolean
}

const blockHeightAndWidth = 30

/** Returns the size of the grid. The snake needs at least four rows to start in, and a second column to turn into. */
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

/**
 * Moves the snake by one cell. If there is a wall in front of the snake, it doesn't move, and the game ends. The game
 * also ends when the snake hits its own body, including the tip of its tail.
 */
export function move(game: SnackGame, random: RandomSource): SnackGame {
  const head = nextCell(game)
  if (head === undefined) return { ...game, gameOver: true }
  const snackCells = [head, ...game.snackCells]
  if (game.snackCells.includes(head)) return { ...game, snackCells, gameOver: true }
  // New food may appear under the snake's body. The snake eats it on its next move, wherever its head is.
  if (!snackCells.includes(game.foodIndex)) return { ...game, snackCells: snackCells.slice(0, -1) }
  return { ...game, snackCells, score: game.score + 1, foodIndex: random(game.columns * game.rows) }
}

/** Returns the cell that the head enters next, or `undefined` if a wall is in the way. */
function nextCell({ columns, rows, snackCells: [head = 0], snackDirection }: SnackGame) {
  const column = head % columns
  if (snackDirection === 'up') return head >= columns ? head - columns : undefined
  if (snackDirection === 'down') return head + columns < columns * rows ? head + columns : undefined
  if (snackDirection === 'left') return column > 0 ? head - 1 : undefined
  return column < columns - 1 ? head + 1 : undefined
}
