import { expect, test } from 'vitest'
import { type BrickGame, newGame, tick } from './rules'

const field = { width: 400, height: 1000 }
/** The x position of the platform's left edge. The platform is 120 px wide. */
const PLATFORM = 100
const ballAt = (ballX: number, ballY: number) => tick({ ...newGame(field), ballX, ballY }, PLATFORM)
const falling = { ballY: 680, ballYDirection: 'DOWN' } as const

test.each<[string, Partial<BrickGame>, Partial<BrickGame>]>([
  ['at the platform’s left end', { ...falling, ballX: 100 }, { ballYDirection: 'UP', gameOver: false }],
  ['at the platform’s right end', { ...falling, ballX: 220 }, { ballYDirection: 'UP', gameOver: false }],
  ['just beside the platform', { ...falling, ballX: 221 }, { gameOver: true }],
  ['above the ceiling', { ballX: 200, ballY: 79 }, { ballYDirection: 'DOWN', ballXDirection: 'LEFT' }],
  ['past the left wall', { ballX: -1 }, { ballXDirection: 'RIGHT', ballX: 2 }],
  ['past the right wall', { ballX: 381, ballXDirection: 'RIGHT' }, { ballXDirection: 'LEFT', ballX: 378 }],
])('a ball %s', (_, ball, expected) => {
  expect(tick({ ...newGame(field), ...ball }, PLATFORM)).toMatchObject(expected)
})

test('only the ball’s top left corner breaks a brick, which sends the ball down', () => {
  const [first] = newGame(field).bricks
  if (!first) throw new Error('no bricks')
  const hit = ballAt(first.x, first.y + first.height)
  expect(hit).toMatchObject({ score: 1, ballYDirection: 'DOWN' })
  expect(hit.bricks.filter((brick) => brick.isBroken)).toHaveLength(1)
  expect(ballAt(first.x - 1, first.y + first.height).score).toBe(0)
})

test.each([
  [412, 915],
  [428, 926], // Here and on the next screen, the ball would miss the last brick forever if its angle never changed.
  [334, 820],
])('a player who never misses the ball wins on a screen of %i x %i', (width, height) => {
  let game = newGame({ width, height })
  for (let ticks = 0; ticks < 30_000 && !game.gameCompleted; ticks++) game = tick(game, game.ballX)
  expect(game).toMatchObject({ gameCompleted: true, gameOver: false, score: 12 })
})
