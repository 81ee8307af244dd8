import { describe, expect, test } from 'vitest'
import { gridFor, move, newGame, type SnackDirection, type SnackGame, turn } from './rules'

/** 5 columns and 6 rows, with the food in the last cell. */
const game = (snackCells: number[], snackDirection: SnackDirection, change?: Partial<SnackGame>) => ({
  ...newGame({ columns: 5, rows: 6 }, () => 29),
  snackCells,
  snackDirection,
  ...change,
})
const step = (before: SnackGame) => move(before, () => 7)

test.each([
  ['a phone', 390, 844, 13, 19],
  ['a watch', 40, 40, 2, 4],
])('the grid of %s holds a snake that can move', (_, width, height, columns, rows) => {
  const grid = gridFor({ width, height })
  expect(grid).toEqual({ columns, rows })
  expect(step(newGame(grid, () => 0)).gameOver).toBe(false)
})

describe('a move', () => {
  test.each<[SnackDirection, number, number]>([
    ['up', 5, 0],
    ['down', 20, 25],
    ['left', 11, 10],
    ['right', 13, 14],
  ])('%s reaches the last cell before the wall, and no further', (direction, from, to) => {
    const atWall = step(game([from, 99], direction))
    expect(atWall).toMatchObject({ snackCells: [to, from], gameOver: false })
    expect(step(atWall)).toMatchObject({ snackCells: [to, from], gameOver: true })
  })

  test('into the tail ends the game, though the tail would have moved on', () => {
    expect(step(game([6, 7, 12, 11], 'down')).gameOver).toBe(true)
  })

  test('over food makes the snake longer, even if the food was under its body', () => {
    const eaten = { score: 1, foodIndex: 7, gameOver: false }
    expect(step(game([6, 1], 'down', { foodIndex: 11 }))).toMatchObject({ ...eaten, snackCells: [11, 6, 1] })
    expect(step(game([6, 1], 'down', { foodIndex: 1 }))).toMatchObject({ ...eaten, snackCells: [11, 6, 1] })
  })
})

test('one turn can’t reverse the snake; two turns before the next move can, and end the game', () => {
  const down = game([11, 6, 1], 'down')
  expect(turn(down, 'up').snackDirection).toBe('down')
  const folded = turn(turn(down, 'left'), 'up')
  expect(folded.snackDirection).toBe('up')
  expect(step(folded).gameOver).toBe(true)
})
